/*
 * Lays out one list row from left to right: a delete button, a picture, a column with title and
 * description, trailing content and a chevron, each drawn only when its prop asks for it. The
 * flags that change measures or colours go through `useThemedStyleAdapter` into `createStyles`,
 * and the resulting styles are merged with the caller's own in the markup. The row itself takes no
 * press handler; only the delete button answers a press here.
 */
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Icon} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {Typography} from '../typography/Typography';
import {DimmingRow} from './DimmingRow';

interface ItemProps {
  title?: string;
  description?: string;
  avatar?: () => ReactNode;
  action?: () => ReactNode;
  /**
   * Besides drawing the chevron, it switches the right margin of `action` from `spacing.xs` to
   * `spacing.xxxs`.
   */
  arrow?: boolean;
  deletePress?: () => void;
  /** "touch" dims the row while it is pressed; the press itself belongs to what surrounds the row. */
  variant?: 'touch' | 'view';
  /**
   * Concerns the box around the avatar, not the row: it picks `gray_300` with `corners.xxl`
   * instead of `gray_200` with `corners.s`.
   */
  circleBorder?: boolean;
  containerBorder?: boolean;
  testID?: string;
  containerStyles?: StyleProp<ViewStyle>;
  avatarContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
}

export function Item({
  title,
  description,
  avatar,
  action,
  arrow = false,
  deletePress,
  variant = 'view',
  circleBorder = false,
  containerBorder = false,
  testID = 'item-wrapper',
  containerStyles,
  avatarContainerStyle,
  titleStyle,
  descriptionStyle,
}: ItemProps) {
  const {style} = useThemedStyleAdapter(createStyles, {circleBorder, containerBorder, arrow});
  // The two variants are different component types, so changing `variant` on a mounted row makes
  // React build its children anew, and any state held in the avatar or action is lost.
  const Row = variant === 'touch' ? DimmingRow : View;

  return (
    <Row style={[style.row, containerStyles]} testID={testID}>
      {deletePress && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={getSpokenLabel('remove')}
          hitSlop={NEARBY_PRESS}
          onPress={deletePress}
          style={style.delete}
          testID="delete-button"
        >
          <TouchArea />
          <Icon name="Garbage" fill={style.deleteIcon.color} />
        </TouchableOpacity>
      )}
      {avatar && (
        <View style={[style.avatar, avatarContainerStyle]} testID="main-icon-test">
          {avatar()}
        </View>
      )}
      <View style={style.texts}>
        {title && <Typography textStyle={[style.title, titleStyle]}>{title}</Typography>}
        {description && <Typography textStyle={[style.description, descriptionStyle]}>{description}</Typography>}
      </View>
      {action && <View style={style.action}>{action()}</View>}
      {arrow && <Icon name="ChevronRightIcon" style={style.arrow} />}
    </Row>
  );
}

interface StyleValues {
  circleBorder: boolean;
  containerBorder: boolean;
  arrow: boolean;
}

/**
 * Receives the theme and the row's flags as one object. With `containerBorder` the row gets a 0.1
 * wide line and `corners.s`; without it both width and radius are 0, so the border colour has no
 * effect. `paddingVertical` overrides `padding` at the top and bottom, which leaves `spacing.xxs`
 * for the sides.
 */
function createStyles({
  colors,
  spacing,
  corners,
  typographies,
  circleBorder,
  containerBorder,
  arrow,
}: TallimoTheme & StyleValues) {
  const {gray_200, gray_300, gray_500, gray_700} = colors.neutrals;

  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: spacing.xxs,
      paddingVertical: spacing.s,
      margin: 10,
      borderWidth: containerBorder ? 0.1 : 0,
      borderColor: gray_500,
      borderRadius: containerBorder ? corners.s : 0,
    },
    delete: {marginHorizontal: spacing.s},
    deleteIcon: {color: colors.semantic.danger.danger_500},
    avatar: {
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.xxs,
      backgroundColor: circleBorder ? gray_300 : gray_200,
      borderRadius: circleBorder ? corners.xxl : corners.s,
    },
    texts: {flex: 1, marginLeft: 10},
    title: {...typographies.m, color: colors.secondary.secondary_700},
    description: {...typographies.xs, color: gray_700},
    action: {marginRight: arrow ? spacing.xxxs : spacing.xs},
    arrow: {marginLeft: spacing.xs, marginRight: spacing.s},
  });
}
