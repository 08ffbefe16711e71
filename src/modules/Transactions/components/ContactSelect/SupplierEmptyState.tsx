import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';

interface SupplierEmptyStateProps {
  title: string;
  description: string;
  image: ImageKey;
}

/** Small enough to stand between a search field and the keyboard. */
export function SupplierEmptyState({title, description, image}: SupplierEmptyStateProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.container}>
      <AppImage source={image} resizeMode="contain" style={style.image} />
      <View style={style.texts}>
        <Typography variant="xl" fontWeight="800" textStyle={style.text}>
          {title}
        </Typography>
        <Typography textStyle={style.text}>{description}</Typography>
      </View>
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {alignItems: 'center', gap: spacing.s, paddingTop: spacing.s},
    image: {width: resPx(104), height: resPx(104)},
    texts: {gap: spacing.xxxs},
    text: {textAlign: 'center'},
  });
