import {
  resPx,
  Tooltip,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
  type TypographyProps,
} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';

export interface TransactionDetailItem {
  label: string;
  /** As it is shown, money with its symbol. */
  value: string;
  labelColor?: string;
  valueColor?: string;
  boldValue?: boolean;
  /** Explains the label behind an info icon. */
  tooltipContent?: string;
}

interface TransactionDetailProps {
  items: (TransactionDetailItem | undefined)[];
  variant?: TypographyProps['variant'];
  defaultBoldValue?: boolean;
}

/** What an amount is made of, one row each. */
export function TransactionDetail({items, variant = 'm', defaultBoldValue = true}: TransactionDetailProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const [isTooltipOpen, setIsTooltipOpen] = useState(false);

  const renderTooltip = (label: string, content: string) => (
    <Tooltip
      isVisible={isTooltipOpen}
      onClose={() => setIsTooltipOpen(false)}
      showChildInTooltip={false}
      label={content}
      labelStyle={style.tooltip}
    >
      <Pressable
        role="button"
        accessibilityLabel={label}
        onPress={() => setIsTooltipOpen(true)}
        style={touchTarget(resPx(16))}
        testID="cost-input-tooltip"
      >
        <AppIcon name="info" size={resPx(16)} color={style.info.color} />
      </Pressable>
    </Tooltip>
  );

  return items.map(
    (item, index) =>
      item && (
        <View key={`${index}-${item.label}`} style={style.row}>
          <View style={style.label}>
            <Typography variant={variant} color={item.labelColor}>
              {item.label}
            </Typography>
            {item.tooltipContent && renderTooltip(item.label, item.tooltipContent)}
          </View>
          <Typography
            variant={variant}
            fontWeight={(item.boldValue ?? defaultBoldValue) ? '800' : '400'}
            color={item.valueColor}
          >
            {item.value}
          </Typography>
        </View>
      ),
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs},
    label: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
    info: {color: colors.secondary.secondary_500},
    tooltip: {maxWidth: resPx(220)},
  });
