import type {UseQueryResult} from '@tanstack/react-query';
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ReactElement, type ReactNode} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {holdsText} from '@/modules/core/utils/holdsText';
import {SearchInput} from './SearchInput';
import {GenericError} from './states/GenericError';
import {LoadingSpinner} from './states/LoadingSpinner';
import {SpokenMatches} from './states/SpokenMatches';

interface SearchableListProps<Option> {
  options: Option[];
  /** Where the options come from. While it has none, it says why. */
  query: Pick<UseQueryResult, 'isFetched' | 'isFetching' | 'isError' | 'refetch'>;
  search: string;
  onSearch: (text: string) => void;
  placeholder: string;
  rowHeight: number;
  renderOption: (option: Option) => ReactElement;
  /** Stands in place of the list while no option matches. */
  emptyState: ReactNode;
}

/** The part of a sheet that finds options by any part of their label. */
export function SearchableList<Option extends {value: string; label: string}>({
  options,
  query,
  search,
  onSearch,
  placeholder,
  rowHeight,
  renderOption,
  emptyState,
}: SearchableListProps<Option>) {
  const [isSearching, setIsSearching] = useState(false);
  const {style} = useThemedStyleAdapter(createStyles, {height: isSearching ? 0 : options.length * rowHeight});

  const {isFetched, isFetching, isError, refetch} = query;
  if (options.length === 0 && (isError || !isFetched)) {
    if (isError && !isFetching) return <GenericError onPress={refetch} containerStyle={style.error} />;
    return <LoadingSpinner containerStyle={style.loading} />;
  }

  const matches = options.filter(({label}) => holdsText(label, search));
  // Of a long list of contacts the device keeps only a part.
  const isGrowing = !isFetched && isFetching;
  const noMatch = isGrowing ? <LoadingSpinner /> : emptyState;

  return (
    <View style={style.body}>
      <SearchInput
        value={search}
        placeholder={placeholder}
        onChangeText={onSearch}
        onClear={() => onSearch('')}
        onFocus={() => setIsSearching(true)}
      />
      <SpokenMatches search={search} count={isGrowing ? undefined : matches.length} />
      <View style={style.list}>
        {matches.length > 0 ? (
          <FlatList
            data={matches}
            keyExtractor={({value}) => value}
            keyboardShouldPersistTaps="handled"
            renderItem={({item}) => renderOption(item)}
          />
        ) : (
          noMatch
        )}
      </View>
    </View>
  );
}

const LOWEST_LIST = 200;
const HIGHEST_LIST = 400;

function createStyles({spacing, height}: TallimoTheme & {height: number}) {
  // Neither what is typed nor the end of typing may change the height, or rows would move from under the finger.
  const listHeight = Math.min(Math.max(height, LOWEST_LIST), HIGHEST_LIST);

  return StyleSheet.create({
    body: {flexShrink: 1, gap: spacing.xs, paddingTop: spacing.xs, paddingHorizontal: spacing.m},
    list: {flexShrink: 1, height: resPx(listHeight)},
    loading: {flex: 0, marginVertical: resPx(120)},
    error: {paddingVertical: spacing.m},
  });
}
