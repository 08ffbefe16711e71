/*
 * Shows options as radio rows in a bottom sheet. A press runs `select`, which hands over the value
 * and then asks for the sheet to be closed. Nothing is remembered here: the caller has to turn
 * `isVisible` off and mark the chosen option in `options`.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FlatList, StyleSheet} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {RadioListItem, type RadioListOption} from '../RadioListItem';
import {ModalBottomSheet} from './ModalBottomSheet';

export type {RadioListOption} from '../RadioListItem';

interface BottomSheetRadioListProps<Value extends string | number> {
  title?: string;
  isVisible: boolean;
  /**
   * Each value must differ as text too, because it becomes the row's key: 1 and '1' would collide.
   */
  options: RadioListOption<Value>[];
  onSelect?: (value: Value) => void;
  onClose: () => void;
}

/** Lets the user pick one option, which closes the sheet. */
export function BottomSheetRadioList<Value extends string | number>({
  title,
  isVisible,
  options,
  onSelect,
  onClose,
}: BottomSheetRadioListProps<Value>) {
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(bottomSheetRadioListStyles, {insets});

  // The value goes out before the close, and pressing the option already in force does the same. A
  // promise from `onSelect` is not waited for.
  const select = (value: Value) => {
    onSelect?.(value);
    onClose();
  };

  // The sheet's own scrolling is turned off because the `FlatList` scrolls.
  return (
    <ModalBottomSheet allowBackdrop allowScroll={false} isVisible={isVisible} title={title} onClose={onClose}>
      <FlatList
        data={options}
        keyExtractor={({value}) => String(value)}
        renderItem={({item}) => <RadioListItem item={item} onPress={() => select(item.value)} />}
        contentContainerStyle={style.list}
      />
    </ModalBottomSheet>
  );
}

/**
 * The inset is added to the padding, so that the last row can be scrolled clear of the screen's
 * lower edge: 16 and an inset of 34 give 50.
 */
const bottomSheetRadioListStyles = ({spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({list: {padding: spacing.m, paddingBottom: spacing.m + insets.bottom}});
