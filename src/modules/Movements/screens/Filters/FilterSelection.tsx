import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ComponentProps} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {SearchableList} from '@/modules/core/design/SearchableList';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {FilterItem, type FilterOption} from './FilterItem';

export interface SelectionProps {
  initialSelectedValues: string[];
  /** The choice was confirmed. */
  onSelect: (values: string[]) => void;
  /** What to do when nothing matches the search. */
  emptyText: string;
}

type FilterSelectionProps = SelectionProps &
  Pick<ComponentProps<typeof SearchableList<FilterOption>>, 'options' | 'query'>;

/** A searchable list of which any number can be chosen. */
export function FilterSelection({emptyText, initialSelectedValues, onSelect, ...list}: FilterSelectionProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements'});
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const [selectedValues, setSelectedValues] = useState(initialSelectedValues);
  const [search, setSearch] = useState('');

  const toggle = (value: string) =>
    setSelectedValues((values) =>
      values.includes(value) ? values.filter((other) => other !== value) : [...values, value],
    );

  return (
    <>
      <SearchableList
        {...list}
        search={search}
        onSearch={setSearch}
        placeholder={t('search')}
        rowHeight={60}
        renderOption={(option) => (
          <FilterItem {...option} isSelected={selectedValues.includes(option.value)} onToggle={toggle} />
        )}
        emptyState={
          <EmptyState
            withPadding={false}
            imageSource="core.search"
            title={t('filters.emptySearch.title')}
            subtitle={emptyText}
          />
        }
      />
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

const createStyles = ({spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({footer: {padding: spacing.m, paddingBottom: spacing.m + insets.bottom}});
