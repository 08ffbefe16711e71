import {Button, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import type {RadioListOption} from '@/modules/core/design/RadioListItem';
import {SearchableList} from '@/modules/core/design/SearchableList';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {RadioListSearchItem} from './RadioListSearchItem';

interface BottomSheetRadioListSearchProps extends Pick<
  ComponentProps<typeof SearchableList<RadioListOption<string>>>,
  'options' | 'query' | 'emptyState'
> {
  title: string;
  isVisible: boolean;
  inputSearchPlaceholder: string;
  ctaText: string;
  onCtaPress: () => void;
  onSelect: (value: string) => void;
  onClose: () => void;
}

/** Lets the user search a list for one option, or go and create it. Opened again, it still shows the last search. */
export function BottomSheetRadioListSearch({
  title,
  isVisible,
  inputSearchPlaceholder,
  ctaText,
  onCtaPress,
  onSelect,
  onClose,
  ...list
}: BottomSheetRadioListSearchProps) {
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const [search, setSearch] = useState('');

  const select = (value: string) => {
    onSelect(value);
    onClose();
  };
  const pressCta = () => {
    onCtaPress();
    onClose();
  };

  return (
    <ModalBottomSheet allowBackdrop allowScroll={false} isVisible={isVisible} title={title} onClose={onClose}>
      <SearchableList
        {...list}
        search={search}
        onSearch={setSearch}
        placeholder={inputSearchPlaceholder}
        rowHeight={48}
        renderOption={(option) => <RadioListSearchItem {...option} onSelect={select} />}
      />
      <View style={style.footer}>
        <Button useNunito size="l" type="defaultV2Outlined" Label={ctaText} onPress={pressCta} />
      </View>
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({footer: {padding: spacing.m, paddingBottom: spacing.m + insets.bottom}});
