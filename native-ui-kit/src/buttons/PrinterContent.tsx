import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../icons/Icon';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography, type TypographyProps} from '../typography/Typography';

interface PrinterContentProps {
  Label: string | (() => ReactNode);
  iconWidth?: number;
  iconHeight?: number;
  disableEdit?: boolean;
  numberOfLines?: number;
  isPrinterSelected?: boolean;
  fontFamily?: TypographyProps['fontFamily'];
}

/** The row that names the chosen receipt printer, or asks for one. */
export function PrinterContent({
  Label,
  iconWidth,
  iconHeight,
  fontFamily,
  disableEdit = false,
  numberOfLines,
  isPrinterSelected = false,
}: PrinterContentProps) {
  const {style} = useThemedStyleAdapter(createStyles, {isPrinterSelected});
  const fill = style.label.color;

  return (
    <View style={style.row}>
      <View style={style.start}>
        <View style={style.badge}>
          <Icon name="PrinterIcon" width={resPx(15)} height={resPx(15)} fill={style.badgeIcon.color} />
        </View>
        <View style={style.labelBox}>
          {typeof Label === 'function' ? (
            Label()
          ) : (
            <Typography variant="m" fontFamily={fontFamily} numberOfLines={numberOfLines} textStyle={style.label}>
              {Label}
            </Typography>
          )}
        </View>
      </View>
      {!disableEdit && (
        <Icon
          name={isPrinterSelected ? 'PencilEditIcon' : 'RoundedAdd'}
          width={iconWidth}
          height={iconHeight}
          fill={fill}
          color={fill}
        />
      )}
    </View>
  );
}

function createStyles({colors, isPrinterSelected}: TallimoTheme & {isPrinterSelected: boolean}) {
  const {success} = colors.semantic;
  const {gray_300, gray_700} = colors.neutrals;

  return StyleSheet.create({
    row: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: resPx(16),
    },
    start: {flex: 1, flexDirection: 'row', alignItems: 'center'},
    badge: {
      width: resPx(32),
      height: resPx(32),
      marginRight: resPx(16),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(20),
      backgroundColor: isPrinterSelected ? success.success_100 : gray_300,
    },
    badgeIcon: {color: isPrinterSelected ? success.success_500 : gray_700},
    labelBox: {flex: 0.9},
    label: {color: colors.secondary.secondary_700},
  });
}
