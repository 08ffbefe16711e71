/*
 * Draws a coloured notice with an icon, its text and, unless turned off, a cross. Whether it shows
 * is settled by the caller's isVisible or, failing that, by state held here; a press on the cross
 * updates that state and then tells the caller.
 */
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useState} from 'react';
import {Box, type BoxProps} from '../foundations/Box';
import {pick} from '../foundations/serverValues';
import {Text, type TextProps} from '../foundations/Text';
import {colors, spacing} from '../foundations/tokens';
import {Touchable} from '../foundations/Touchable';
import {Close, ErrorOutlined, Info, Warning} from '../icons/Interface';

const {info, warning, danger} = colors.semantic;

const alertMessageStyles = {
  info: {Icon: Info, border: '2 solid semantic.info.500', shades: info},
  warn: {Icon: Warning, border: '2 solid semantic.warning.500', shades: warning},
  error: {Icon: ErrorOutlined, border: '2 solid semantic.danger.500', shades: danger},
} as const;

interface AlertMessageProps extends BoxProps {
  hierarchy: keyof typeof alertMessageStyles;
  /** Takes showing and hiding out of the alert's own hands. */
  isVisible?: boolean;
  /** False leaves the close control out. */
  onClose?: boolean | (() => void);
  textProps?: TextProps;
}

export function AlertMessage({
  hierarchy,
  isVisible,
  onClose = true,
  textProps,
  children,
  ...boxProps
}: AlertMessageProps) {
  const [isOpen, setIsOpen] = useState(true);
  const {Icon, border, shades} = pick(alertMessageStyles, hierarchy, 'info');

  // Nothing sets isOpen back to true, so an alert left to its own state shows again only when
  // mounted anew.
  const close = () => {
    setIsOpen(false);
    if (typeof onClose === 'function') onClose();
  };

  // Tests for a boolean because false and undefined differ: false hides the alert, undefined hands
  // the choice to isOpen. With isVisible true, a press makes isOpen false yet the alert stays.
  const isShown = typeof isVisible === 'boolean' ? isVisible : isOpen;
  if (!isShown) return null;

  return (
    <Box row padding="sm" radius="m" border={border} rawBackground={shades[100]} margin={{bottom: 'm'}} {...boxProps}>
      <Box width="xl" align="center" justify="center">
        <Icon fill={shades[500]} width={spacing.l} height={spacing.l} />
      </Box>
      <Box expand justify="center" margin={{left: 'xs'}}>
        <Text wrap align="left" size="sm" rawColor={shades[900]} {...textProps}>
          {children}
        </Text>
      </Box>
      {onClose && (
        <Box width="xl" align="flex-end" justify="flex-start">
          <Touchable aria-label={getSpokenLabel('close')} onPress={close} padding={{bottom: 'xs', left: 'xs'}}>
            <Close fill={shades[500]} />
          </Touchable>
        </Box>
      )}
    </Box>
  );
}
