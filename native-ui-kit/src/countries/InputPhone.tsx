/*
 * Puts a country button in front of an InputV2 with a phone keypad. The chosen country comes from
 * the caller, and a press on the button only calls onPressButton, so the screen has to show a list
 * and pass back a new selectedCountry. The one piece of state is focus, which turns the button's
 * chevron.
 */
import {useState} from 'react';
import {StyleSheet, type BlurEvent, type FocusEvent} from 'react-native';
import {InputV2, type InputV2Props} from '../fields/InputV2';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {COUNTRIES_DATA, type CountryData} from './countries';
import {COUNTRIES} from './countryIds';
import {CountrySelectButton} from './CountrySelectButton';

interface InputPhoneProps extends InputV2Props {
  countries?: CountryData[];
  selectedCountry?: number;
  /**
   * Width and height of the button's icon; the button itself is 8 higher, so 24 gives 32.
   */
  iconSize?: number;
  /** The country button was pressed; the screen answers with its list of countries. */
  onPressButton?: () => void;
}

export function InputPhone({
  countries = COUNTRIES_DATA,
  selectedCountry = COUNTRIES.COLOMBIA,
  iconSize = 24,
  onPressButton,
  disabled = false,
  onFocus,
  onBlur,
  ...inputProps
}: InputPhoneProps) {
  const [isFocused, setIsFocused] = useState(false);
  const {style} = useThemedStyleAdapter(inputPhoneStyles, {disabled, iconSize});

  // The field's own handlers sit after inputProps, so the caller's onFocus and onBlur are taken
  // out of the props and called from here; otherwise they would be lost.
  const reportFocus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };
  const reportBlur = (event: BlurEvent) => {
    setIsFocused(false);
    onBlur?.(event);
  };

  // keyboardType stands before the spread and can be overridden; a prefixComponent from the caller
  // can't, since the country button is set after it.
  return (
    <InputV2
      keyboardType="phone-pad"
      {...inputProps}
      disabled={disabled}
      onFocus={reportFocus}
      onBlur={reportBlur}
      prefixComponent={
        <CountrySelectButton
          countries={countries}
          countryCode={selectedCountry}
          onPress={onPressButton}
          height={iconSize}
          width={iconSize}
          disabled={disabled}
          iconName={isFocused ? 'ChevronUpIcon' : 'ChevronDownIcon'}
          containerStyle={style.countryButton}
        />
      }
    />
  );
}

function inputPhoneStyles({colors, disabled, iconSize}: TallimoTheme & {disabled: boolean; iconSize: number}) {
  const {gray_400, gray_500} = colors.neutrals;

  return StyleSheet.create({
    countryButton: {
      width: 'auto',
      height: iconSize + 8,
      paddingVertical: 0,
      paddingHorizontal: resPx(16),
      marginRight: resPx(16),
      borderRadius: 0,
      borderRightWidth: 2,
      borderRightColor: disabled ? gray_500 : gray_400,
      backgroundColor: 'transparent',
    },
  });
}
