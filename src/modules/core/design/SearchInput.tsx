import {FontTypes, Input, resPx, resText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, type TextInput} from 'react-native';
import {useIconLabels} from './useIconLabels';

interface SearchInputProps {
  value: string;
  onChangeText: (text: string) => void;
  /** The clear button has emptied the field. */
  onClear: () => void;
  placeholder?: string;
  onFocus?: () => void;
  onBlur?: () => void;
}

export function SearchInput({value, onChangeText, onClear, placeholder, onFocus, onBlur}: SearchInputProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {clear} = useIconLabels();
  const fieldRef = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const {style, color} = useThemedStyleAdapter(searchInputStyles, {isFocused}).style;
  const shownPlaceholder = placeholder ?? t('editCategory.searchPlaceholder');

  const reportFocus = () => {
    setIsFocused(true);
    onFocus?.();
  };
  const reportBlur = () => {
    setIsFocused(false);
    onBlur?.();
  };
  const clearField = () => {
    fieldRef.current?.clear();
    onClear();
  };

  return (
    <Input
      variant="search"
      disableBackButton
      testID="search-input"
      accessibilityLabel={shownPlaceholder}
      placeholder={shownPlaceholder}
      value={value}
      onChangeText={onChangeText}
      clearTextOnFocus={false}
      onFocus={reportFocus}
      onBlur={reportBlur}
      setInputRef={fieldRef}
      icons={
        value
          ? [
              {
                name: 'RoundedCloseIcon',
                width: resPx(20),
                height: resPx(20),
                iconFill: color,
                accessibilityLabel: clear,
                testId: 'clearInput',
                onPressAction: clearField,
              },
            ]
          : []
      }
      containerStyle={style.container}
      customWrapperStyles={style.box}
      inputStyle={style.text}
    />
  );
}

function searchInputStyles({colors, spacing, isFocused}: TallimoTheme & {isFocused: boolean}) {
  const {white, gray_500, gray_900} = colors.neutrals;
  const {secondary_700} = colors.secondary;

  return {
    color: secondary_700,
    style: StyleSheet.create({
      container: {width: '100%'},
      box: {
        height: resPx(48),
        paddingRight: spacing.l,
        borderWidth: 2,
        borderRadius: spacing.s,
        borderColor: isFocused ? secondary_700 : gray_500,
        backgroundColor: white,
      },
      text: {
        height: resPx(48),
        paddingVertical: resPx(12),
        paddingLeft: resPx(16),
        paddingRight: resPx(4),
        fontFamily: FontTypes.Regular,
        fontSize: resText(16),
        lineHeight: resText(24),
        color: gray_900,
      },
    }),
  };
}
