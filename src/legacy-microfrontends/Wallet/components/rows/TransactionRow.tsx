/*
 * Draws a pressable row for one movement: an avatar, then name and amount above, and time and
 * state below. Amount and time are turned into text first, by the caller's formatter where there
 * is one and by the shared ones otherwise.
 */
import type {ReactNode} from 'react';
import {formatCurrency} from '../../utils/formatCurrency';
import {formatTime as formatTimeByPattern} from '../../utils/formatTime';
import {Avatar} from '../badges/Avatar';
import {avatarColors, type AvatarColor} from '../badges/avatarStyles';
import {Box, Row} from '../foundations/Box';
import {pick} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Touchable, type TouchableProps} from '../foundations/Touchable';
import type {IconComponent} from '../icons/drawIcon';

type Time = Date | number | string;

interface TransactionRowProps extends Omit<TouchableProps, 'children'> {
  Icon: IconComponent;
  /**
   * Colours the avatar and the state's text alike.
   */
  color: AvatarColor;
  name?: string;
  value?: number | string;
  surname?: string;
  time?: Time;
  state?: string;
  timeFormat?: string;
  formatTime?: (time: Time, timeFormat: string) => ReactNode;
  formatValue?: (value: number | string) => ReactNode;
}

/** One movement of money in a list. */
export function TransactionRow({
  Icon,
  color,
  name,
  value = '',
  surname,
  time = '',
  state,
  timeFormat = 'dd MMM hh:mm aaa',
  formatTime,
  formatValue,
  ...touchableProps
}: TransactionRowProps) {
  // A formatter from the caller gets the value as it came, or an empty string when there was none,
  // so it must cope with both.
  const shownValue =
    typeof formatValue === 'function' ? formatValue(value) : formatCurrency(value, {whitespace: false});
  // The shared formatter is imported under another name because the prop would hide it here.
  const shownTime =
    typeof formatTime === 'function' ? formatTime(time, timeFormat) : formatTimeByPattern(time, timeFormat);

  // Row props from the caller come last and can replace the padding or the bottom line. Name and
  // time stretch and are cut to one line, and the separating dot appears only together with a
  // surname.
  return (
    <Touchable
      row
      align="center"
      width="100%"
      padding="m 0"
      border={{bottom: '0.5 solid neutrals.500'}}
      {...touchableProps}
    >
      <Avatar.Icon Icon={Icon} color={color} size="md" />
      <Box expand padding={{left: 'sm'}}>
        <Row align="center" justify="space-between">
          <Text.M color="neutrals.900" lines={1} expand>
            {name}
          </Text.M>
          <Text.M color="neutrals.900" lines={1} bold margin={{left: 'xs'}}>
            {shownValue}
          </Text.M>
        </Row>
        <Row align="center" justify="space-between">
          <Text.Sm color="neutrals.800" lines={1} expand>
            {surname && (
              <Text.Sm color="neutrals.800" bold>
                {surname} ·{' '}
              </Text.Sm>
            )}
            {shownTime}
          </Text.Sm>
          <Text.Sm rawColor={pick(avatarColors, color, 'gray').color} margin={{left: 'sm'}}>
            {state}
          </Text.Sm>
        </Row>
      </Box>
    </Touchable>
  );
}
