import {
  StyleSheet,
  TouchableOpacity,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconV2Name} from '../icons/secondSet/Icon';
import {If} from '../layout/If';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography} from '../typography/Typography';
import {ProductImageList, type ProductImageListProps} from './ProductImageList';

interface RepurchaseProps extends ProductImageListProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  linkTitle?: string;
  linkTitleStyle?: StyleProp<TextStyle>;
  linkIcon?: IconV2Name | '';
  onPress?: () => void;
  onPressLink?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function Repurchase({
  title,
  titleStyle,
  linkTitle,
  linkTitleStyle,
  linkIcon = 'PencilIcon',
  onPress,
  onPressLink,
  disabled = false,
  containerStyle,
  ...listProps
}: RepurchaseProps) {
  const {style} = useThemedStyleAdapter(repurchaseStyles, {disabled});

  const pressLink = (event: GestureResponderEvent) => {
    event.stopPropagation();
    onPressLink?.();
  };

  return (
    <TouchableOpacity disabled={disabled} onPress={onPress} style={style.touchable} testID="repurchase">
      <View style={[style.card, containerStyle]}>
        <View style={style.header} testID="repurchase-header">
          <Typography variant="s" fontWeight="800" numberOfLines={1} textStyle={[style.title, titleStyle]}>
            {title}
          </Typography>
          <View style={style.link}>
            <If condition={linkIcon}>
              <View style={style.linkIcon}>
                <Icon name={linkIcon || undefined} />
              </View>
            </If>
            <Typography
              role="link"
              variant="s"
              fontWeight="800"
              numberOfLines={1}
              onPress={pressLink}
              textStyle={[style.linkTitle, linkTitleStyle]}
            >
              {linkTitle}
            </Typography>
          </View>
        </View>
        <View style={style.list} testID="repurchase-list">
          <ProductImageList {...listProps} disabled={disabled} />
        </View>
      </View>
    </TouchableOpacity>
  );
}

function repurchaseStyles({colors, spacing, corners, disabled}: TallimoTheme & {disabled: boolean}) {
  const {white, gray_300} = colors.neutrals;
  const spreadRow = {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'} as const;

  return StyleSheet.create({
    touchable: {width: '100%'},
    card: {
      padding: spacing.m,
      paddingTop: spacing.s,
      borderRadius: corners.l,
      backgroundColor: disabled ? gray_300 : white,
    },
    header: {...spreadRow, marginBottom: spacing.s},
    title: {flexShrink: 1},
    link: {flexDirection: 'row', alignItems: 'center'},
    linkIcon: {paddingRight: spacing.xs},
    linkTitle: {textDecorationLine: 'underline'},
    list: spreadRow,
  });
}
