/*
 * Draws a button with the flag of the current country, optionally its code, and an icon. The
 * country is looked up by id in the given list and remembered, so the button keeps its flag while
 * a list is reloaded. Opening a picker is left to onPress.
 */
import {useState} from 'react';
import {StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import {colors as palette} from '../theme/colors';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {calculateContainerWidth} from './calculateContainerWidth';
import {COUNTRIES_DATA, type CountryData} from './countries';
import {Flag} from './Flag';

/**
 * Stands in when height is absent or 0.
 */
const DEFAULT_FLAG_SIZE = 23;

interface CountrySelectButtonProps {
  /**
   * The id of a country record, not the code on show: in the test, id 10 displays '+1'.
   */
  countryCode?: number;
  countries?: CountryData[];
  width?: number;
  /**
   * Sets the flag's size and feeds the width calculation; the button itself gets no fixed height.
   */
  height?: number;
  showCode?: boolean;
  iconName?: IconName;
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress?: () => void;
}

export function CountrySelectButton({
  countryCode,
  countries = COUNTRIES_DATA,
  width,
  height,
  showCode = false,
  iconName = 'ChevronDownIcon',
  iconColor = palette.neutrals.gray_900,
  containerStyle,
  disabled = false,
  onPress,
}: CountrySelectButtonProps) {
  const {style} = useThemedStyleAdapter(stylesCountrySelectButton, {width, height});
  // Undefined until a match is found. The button then has a general spoken label, and the code
  // text stays empty.
  const country = useShownCountry(countries, countryCode);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={country ? `${country.countryName} ${country.code}` : getSpokenLabel('country')}
      onPress={onPress}
      disabled={disabled}
      hitSlop={NEARBY_PRESS}
      style={[style.button, containerStyle]}
    >
      <TouchArea />
      <Flag flag={country?.flag} size={resPx(height || DEFAULT_FLAG_SIZE)} />
      {showCode && (
        <Typography variant="m" fontFamily={FontTypes.Roboto} textStyle={style.code}>
          {country?.code}
        </Typography>
      )}
      <Icon name={iconName} fill={iconColor} style={style.icon} />
    </TouchableOpacity>
  );
}

/** A country once found stays while its id does, even if the list changes. */
function useShownCountry(countries: CountryData[], countryCode?: number) {
  const [found, setFound] = useState<CountryData>();
  // Returns the remembered record without searching, so a new record with the same id in a later
  // list is not picked up.
  if (found && found.countryCode === countryCode) return found;

  const country = countries.find((candidate) => candidate.countryCode === countryCode);
  // Sets state during render, so the guard matters: with nothing found before or now, both sides
  // are undefined and no update is made, where an unguarded one would render without end. If the
  // id changes to one not in the list, the old country is cleared.
  if (country !== found) setFound(country);
  return country;
}

function stylesCountrySelectButton({colors, spacing, width, height}: TallimoTheme & {width?: number; height?: number}) {
  // When this is undefined the button sizes itself to its content, and flex-start keeps a column
  // parent from stretching it. With a width, alignment is left to the parent.
  const ownWidth = calculateContainerWidth(width, height);

  return StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      flexShrink: 0,
      width: ownWidth,
      alignSelf: ownWidth === undefined ? 'flex-start' : 'auto',
      padding: resPx(8),
      borderRadius: resPx(12),
      backgroundColor: colors.neutrals.white,
    },
    code: {marginLeft: 10},
    icon: {marginLeft: spacing.s},
  });
}
