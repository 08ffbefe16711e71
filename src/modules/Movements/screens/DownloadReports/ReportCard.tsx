import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {Pressable, StyleSheet, View} from 'react-native';
import {Card} from '@/modules/core/design/Card';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';

interface ReportCardProps {
  icon: AppIconName;
  title: string;
  /** What the report holds or, while disabled, why it can't be had. */
  description: string;
  disabled?: boolean;
  onPress: () => void;
}

/** One kind of report. */
export function ReportCard({icon, title, description, disabled = false, onPress}: ReportCardProps) {
  const {style} = useThemedStyleAdapter(createStyles, {disabled});

  return (
    <Pressable role="button" disabled={disabled} onPress={onPress} testID="report-card">
      <Card isDisabled={disabled} style={style.row}>
        <AppIcon name={icon} testID={`report-card-icon-${icon}`} />
        <View style={style.texts}>
          <FittingText fontWeight="800">{title}</FittingText>
          <Typography
            variant={disabled ? 'xs' : 's'}
            fontWeight={disabled ? '800' : '400'}
            numberOfLines={2}
            textStyle={style.description}
          >
            {description}
          </Typography>
        </View>
        <AppIcon name="arrowRight" testID="arrowRight" />
      </Card>
    </Pressable>
  );
}

const createStyles = ({colors, spacing, disabled}: TallimoTheme & {disabled: boolean}) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.s},
    texts: {flex: 1},
    description: {color: disabled ? colors.semantic.warning.warning_500 : colors.neutrals.gray_900},
  });
