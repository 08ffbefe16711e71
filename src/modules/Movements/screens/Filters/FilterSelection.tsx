import type {UseQueryResult} from '@tanstack/react-query';
import {PrimaryButton, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {EmptyState} from '@/modules/core/design/EmptyState';
import {GenericError} from '@/modules/core/design/GenericError';
import {LoadingSpinner} from '@/modules/core/design/LoadingSpinner';
import {SearchInput} from '@/modules/core/design/SearchInput';
import {FilterItem, type FilterOption} from './FilterItem';

export interface SelectionProps {
  initialSelectedValues: string[];
  /** The choice was confirmed. */
  onSelect: (values: string[]) => void;
  /** What to do when nothing matches the search. */
  emptyText: string;
}

interface FilterSelectionProps extends SelectionProps {
  options: FilterOption[];
  /** Where the options come from. */
  query: Pick<UseQueryResult, 'isFetched' | 'isFetching' | 'isError' | 'refetch'>;
}

/** A searchable list of which any number can be chosen. */
export function FilterSelection({options, query, emptyText, initialSelectedValues, onSelect}: FilterSelectionProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements'});
  const insets = useSafeAreaInsets();
  const [selectedValues, setSelectedValues] = useState(initialSelectedValues);
  const [search, setSearch] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const {style} = useThemedStyleAdapter(createStyles, {insets, rows: isSearching ? 0 : options.length});

  const toggle = (value: string) =>
    setSelectedValues((values) =>
      values.includes(value) ? values.filter((other) => other !== value) : [...values, value],
    );

  const renderList = () => {
    const filteredOptions = search.trim()
      ? options.filter(({label}) => label.toLowerCase().includes(search.toLowerCase()))
      : options;

    return (
      <View style={style.body}>
        <SearchInput
          value={search}
          placeholder={t('search')}
          onChangeText={setSearch}
          onClear={() => setSearch('')}
          onFocus={() => setIsSearching(true)}
        />
        <View style={style.list}>
          {filteredOptions.length > 0 ? (
            <FlatList
              data={filteredOptions}
              keyExtractor={({value}) => value}
              keyboardShouldPersistTaps="handled"
              renderItem={({item}) => (
                <FilterItem {...item} isSelected={selectedValues.includes(item.value)} onToggle={toggle} />
              )}
            />
          ) : (
            <EmptyState
              withPadding={false}
              imageSource="core.search"
              title={t('filters.emptySearch.title')}
              subtitle={emptyText}
            />
          )}
        </View>
      </View>
    );
  };

  const renderContent = () => {
    const {isFetched, isFetching, isError, refetch} = query;
    if (options.length > 0 || (isFetched && !isError)) return renderList();
    if (isError && !isFetching) return <GenericError onPress={refetch} containerStyle={style.error} />;
    return <LoadingSpinner containerStyle={style.loading} />;
  };

  return (
    <>
      {renderContent()}
      <View style={style.footer}>
        <PrimaryButton
          text={t('confirm')}
          disabled={selectedValues.length === 0 && initialSelectedValues.length === 0}
          onPress={() => onSelect(selectedValues)}
        />
      </View>
    </>
  );
}

const LOWEST_LIST = 200;
const HIGHEST_LIST = 400;
const ROW_HEIGHT = 60;

function createStyles({spacing, insets, rows}: TallimoTheme & {insets: EdgeInsets; rows: number}) {
  // Neither what is typed nor the end of typing may change the height, or rows would move from under the finger.
  const listHeight = Math.min(Math.max(rows * ROW_HEIGHT, LOWEST_LIST), HIGHEST_LIST);

  return StyleSheet.create({
    body: {flexShrink: 1, gap: spacing.xs, paddingTop: spacing.xs, paddingHorizontal: spacing.m},
    list: {flexShrink: 1, height: resPx(listHeight)},
    error: {paddingVertical: spacing.m},
    loading: {flex: 0, marginVertical: resPx(120)},
    footer: {padding: spacing.m, paddingBottom: Math.max(spacing.m, insets.bottom)},
  });
}
