/*
 * Stacks the store's logo above its name, both centred. Without a logo the app's own icon takes
 * its place, so the top of the card is not left empty.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';

interface StoreInfoProps {
  storeLogo?: string | null;
  storeName?: string;
  /**
   * Comes after the column style in the array, so its values win where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function StoreInfo({storeLogo, storeName, containerStyle}: StoreInfoProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // A remote logo needs the {uri} form, while the fallback is passed as a plain name. Null,
  // undefined and an empty string all lead to the fallback.
  return (
    <View style={[style.column, containerStyle]}>
      <AppImage source={storeLogo ? {uri: storeLogo} : 'core.tallimoIcon'} style={style.logo} />
      {storeName && (
        <Typography fontWeight="800" textStyle={style.name}>
          {storeName}
        </Typography>
      )}
    </View>
  );
}

const createStyles = ({corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {alignItems: 'center', gap: spacing.xs},
    logo: {width: resPx(48), height: resPx(48), borderRadius: corners.l},
    name: {textAlign: 'center'},
  });
