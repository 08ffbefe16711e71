import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

export interface StoreItemProps {
  name: string;
  /** What kind of business it is. */
  description: string;
  icon: ReactNode;
  isSelected?: boolean;
  canEdit?: boolean;
  onPress?: () => void;
  onEdit?: () => void;
}

/** One store of the user's. */
export function StoreItem({name, description, icon, isSelected = false, canEdit = false, ...actions}: StoreItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores'});
  const {style} = useThemedStyleAdapter(createStyles, {isSelected});
  const {onPress, onEdit} = actions;

  const content = (
    <>
      <View style={style.icon}>{icon}</View>
      <View style={style.texts}>
        <Typography fontWeight="800" numberOfLines={1}>
          {name}
        </Typography>
        <Typography variant="s" numberOfLines={1} textStyle={style.description}>
          {description}
        </Typography>
      </View>
      {!canEdit && <AppIcon name="arrowRight" size={resPx(16)} />}
      {canEdit && onEdit && (
        <Pressable
          role="button"
          accessibilityLabel={`${t('edit')}, ${name}`}
          style={({pressed}) => [style.edit, pressed && style.pressed]}
          onPress={onEdit}
        >
          <AppIcon name="edit" size={resPx(16)} />
          <Typography variant="s" fontWeight="800">
            {t('edit')}
          </Typography>
        </Pressable>
      )}
    </>
  );

  if (!onPress) return <View style={style.row}>{content}</View>;
  return (
    <Pressable role="button" style={({pressed}) => [style.row, pressed && style.pressed]} onPress={onPress}>
      {content}
    </Pressable>
  );
}

const createStyles = ({colors, spacing, isSelected}: TallimoTheme & {isSelected: boolean}) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      minHeight: resPx(72),
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.s,
      ...(isSelected && {backgroundColor: colors.primary.primary_100}),
    },
    pressed: {opacity: 0.5},
    icon: {width: resPx(20)},
    texts: {flex: 1},
    description: {color: colors.neutrals.gray_800},
    edit: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, ...touchTarget(resPx(80), resPx(20))},
  });
