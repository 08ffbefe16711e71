/*
 * Shows countries in a scrolling list where a press hands the whole country record to the caller.
 * The list part sets up the touchable and its spoken name, and the row part lays out flag, name
 * and code. Settings for the look of a row are gathered in the list and passed through, while
 * other props go on to FlatList.
 */
import {memo} from 'react';
import {
  FlatList,
  StyleSheet,
  TouchableOpacity,
  type FlatListProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Item} from '../lists/Item';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import type {CountryData} from './countries';
import {Flag} from './Flag';

interface RowLook {
  iconSize?: number;
  itemContainerStyle?: StyleProp<ViewStyle>;
  countryNameStyle?: StyleProp<TextStyle>;
  countryCodeStyle?: StyleProp<TextStyle>;
}

/**
 * data and renderItem are left out because the list sets them itself, from countries and its own
 * row. The type parameter lets callers with extra fields get their own record type back in
 * onSelectCountry.
 */
export interface CountryListProps<Country extends CountryData>
  extends RowLook, Omit<FlatListProps<Country>, 'data' | 'renderItem'> {
  /**
   * Pass a new array when the content changes: the component is memoised on its props, so one
   * changed in place goes unnoticed.
   */
  countries: Country[];
  onSelectCountry?: (country: Country) => void;
}

/**
 * The remaining props are spread after overScrollMode and keyExtractor, so a caller can replace
 * those two, but before data and renderItem, which stay fixed. The default key is countryCode,
 * which must then be unique in the list.
 */
function CountryListView<Country extends CountryData>({
  countries,
  onSelectCountry,
  iconSize = 32,
  itemContainerStyle,
  countryNameStyle,
  countryCodeStyle,
  ...listProps
}: CountryListProps<Country>) {
  const rowLook = {iconSize, itemContainerStyle, countryNameStyle, countryCodeStyle};

  return (
    <FlatList
      overScrollMode="never"
      keyExtractor={({countryCode}) => String(countryCode)}
      {...listProps}
      data={countries}
      renderItem={({item}) => (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`${item.countryName} ${item.code}`}
          style={styles.button}
          onPress={() => onSelectCountry?.(item)}
        >
          <CountryRow country={item} {...rowLook} />
        </TouchableOpacity>
      )}
    />
  );
}

// The list would cut a ring around a row.
const styles = StyleSheet.create({button: {outlineOffset: -3}});

// `memo` hides the type of the caller's own country records.
export const CountryList = memo(CountryListView) as unknown as typeof CountryListView;

/**
 * A component of its own so that it can call the style hook, which renderItem could not do in its
 * place.
 */
function CountryRow({
  country,
  iconSize = 32,
  itemContainerStyle,
  countryNameStyle,
  countryCodeStyle,
}: RowLook & {country: CountryData}) {
  // Takes the unscaled size; the factory and the Flag each apply resPx to it, which keeps the flag
  // and its container equal.
  const {style} = useThemedStyleAdapter(countryListStyles, {iconSize});

  return (
    <Item
      avatar={() => <Flag flag={country.flag} size={resPx(iconSize)} />}
      avatarContainerStyle={style.flag}
      title={country.countryName}
      titleStyle={[style.name, countryNameStyle]}
      description={country.code}
      descriptionStyle={[style.code, countryCodeStyle]}
      containerStyles={[style.row, itemContainerStyle]}
    />
  );
}

/**
 * Zero padding and a transparent background let the flag fill the avatar container.
 */
function countryListStyles({colors, typographies, iconSize}: TallimoTheme & {iconSize: number}) {
  const {white, black, gray_800} = colors.neutrals;

  return StyleSheet.create({
    flag: {width: resPx(iconSize), height: resPx(iconSize), padding: 0, backgroundColor: 'transparent'},
    name: {...typographies.m, color: black},
    code: {...typographies.s, color: gray_800},
    row: {margin: 0, paddingHorizontal: resPx(16), backgroundColor: white},
  });
}
