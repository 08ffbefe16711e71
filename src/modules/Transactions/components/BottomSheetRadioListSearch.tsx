import {Button, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ReactNode} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {ModalBottomSheet} from '@/modules/core/design/ModalBottomSheet';
import type {RadioListOption} from '@/modules/core/design/RadioListItem';
import {SearchInput} from '@/modules/core/design/SearchInput';
import {RadioListSearchItem} from './RadioListSearchItem';

interface BottomSheetRadioListSearchProps {
  title: string;
  isVisible: boolean;
  options: RadioListOption<string>[];
  inputSearchPlaceholder: string;
  ctaText: string;
  onCtaPress: () => void;
  onSelect: (value: string) => void;
  onClose: () => void;
  /** Stands in place of the list while no option matches. */
  emptyState: ReactNode;
}

/** Lets the user search a list for one option, or go and create it. */
export function BottomSheetRadioListSearch({
  title,
  isVisible,
  options,
  inputSearchPlaceholder,
  ctaText,
  onCtaPress,
  onSelect,
  onClose,
  emptyState,
}: BottomSheetRadioListSearchProps) {
  const insets = useSafeAreaInsets();
  const [searchText, setSearchText] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const {style} = useThemedStyleAdapter(createStyles, {insets, rows: isSearching ? 0 : options.length});
  const matches = options.filter(({label}) => label.toLowerCase().includes(searchText.toLowerCase()));

  const close = () => {
    setIsSearching(false);
    onClose();
  };
  const select = (value: string) => {
    onSelect(value);
    close();
  };
  const pressCta = () => {
    onCtaPress();
    close();
  };

  return (
    <ModalBottomSheet allowBackdrop allowScroll={false} isVisible={isVisible} title={title} onClose={close}>
      <View style={style.body}>
        <SearchInput
          value={searchText}
          placeholder={inputSearchPlaceholder}
          onChangeText={setSearchText}
          onClear={() => setSearchText('')}
          onFocus={() => setIsSearching(true)}
        />
        <View style={style.list}>
          {matches.length > 0 ? (
            <FlatList
              data={matches}
              keyExtractor={({value}) => value}
              keyboardShouldPersistTaps="handled"
              renderItem={({item}) => <RadioListSearchItem {...item} onSelect={select} />}
            />
          ) : (
            emptyState
          )}
        </View>
      </View>
      <View style={style.footer}>
        <Button size="l" type="defaultV2Outlined" Label={ctaText} onPress={pressCta} />
      </View>
    </ModalBottomSheet>
  );
}

const LOWEST_LIST = 200;
const HIGHEST_LIST = 400;
const ROW_HEIGHT = 48;

function createStyles({spacing, insets, rows}: TallimoTheme & {insets: EdgeInsets; rows: number}) {
  // Neither what is typed nor the end of typing may change the height, or rows would move from under the finger.
  const listHeight = Math.min(Math.max(rows * ROW_HEIGHT, LOWEST_LIST), HIGHEST_LIST);

  return StyleSheet.create({
    body: {flexShrink: 1, gap: spacing.xs, padding: spacing.m},
    list: {flexShrink: 1, height: resPx(listHeight)},
    footer: {paddingHorizontal: spacing.m, paddingBottom: Math.max(spacing.m, insets.bottom)},
  });
}
