import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ReactElement, type ReactNode} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {countMatches, type ListQuery} from '@/modules/core/query/countMatches';
import {holdsText} from '@/modules/core/utils/holdsText';
import {SearchInput} from './SearchInput';
import {LoadStatus} from './states/LoadStatus';
import {SpokenMatches} from './states/SpokenMatches';

interface SearchableListProps<Option> {
  options: Option[];
  /** Where the options come from. */
  query: ListQuery;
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

  const matches = options.filter(({label}) => holdsText(label, search));
  const count = countMatches(query, matches.length);
  const {isFetching, refetch} = query;
  const noMatch = count === 0 ? emptyState : <LoadStatus withPadding={false} isError={!isFetching} refetch={refetch} />;

  return (
    <View style={style.body}>
      <SearchInput
        value={search}
        placeholder={placeholder}
        onChangeText={onSearch}
        onClear={() => onSearch('')}
        onFocus={() => setIsSearching(true)}
      />
      <SpokenMatches search={search} count={count} />
      <View style={[style.list, matches.length === 0 && count === undefined && style.status]}>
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
    status: {height: resPx(300)},
  });
}
