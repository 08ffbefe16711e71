import {Icon, resPx, Tag, Typography, useThemedStyleAdapter, type IconName, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet} from 'react-native';
import {Card} from '@/modules/core/design/Card';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

interface FilterSelectionCardProps {
  labelText: string;
  icon: IconName;
  itemsSelectedCount: number;
  disabled: boolean;
  onPress: () => void;
}

export function FilterSelectionCard({
  labelText,
  icon,
  itemsSelectedCount,
  disabled,
  onPress,
}: FilterSelectionCardProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements'});
  const {style} = useThemedStyleAdapter(createStyles, {disabled});
  const {color} = style.label;

  return (
    <Pressable role="button" disabled={disabled} onPress={onPress}>
      <Card isDisabled={disabled} style={style.card}>
        <Icon name={icon} width={resPx(24)} height={resPx(24)} fill={color} />
        <Typography fontWeight="800" textStyle={style.label}>
          {labelText}
        </Typography>
        {itemsSelectedCount > 0 && (
          <Tag type="secondary" color="info" label={t('itemsSelected', {count: itemsSelectedCount})} />
        )}
        <AppIcon name="arrowRight" size={resPx(20)} color={color} />
      </Card>
    </Pressable>
  );
}

function createStyles({colors, spacing, disabled}: TallimoTheme & {disabled: boolean}) {
  const {gray_600, gray_900} = colors.neutrals;

  return StyleSheet.create({
    card: {flexDirection: 'row', alignItems: 'center', gap: spacing.s, height: resPx(72)},
    label: {flex: 1, color: disabled ? gray_600 : gray_900},
  });
}
