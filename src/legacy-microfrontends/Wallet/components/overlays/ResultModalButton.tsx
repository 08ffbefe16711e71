/*
 * Draws a round icon button with an optional caption under it. The press handling sits on the
 * outer element, so the caption answers to a press as the circle does.
 */
import {FontTypes, resPx, resText} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {styled} from '../../utils/styled';
import {Box} from '../foundations/Box';
import {Text} from '../foundations/Text';
import {Touchable, type TouchableProps} from '../foundations/Touchable';

interface ResultModalButtonProps extends TouchableProps {
  icon?: ReactNode;
  /** A glassy circle instead of a white one. */
  ghost?: boolean;
}

/** A circle with an icon, and the caption below. */
export function ResultModalButton({icon, ghost = false, children, ...touchableProps}: ResultModalButtonProps) {
  // With no children the caption is left out altogether, so an aria-label is then what gives the
  // button a name.
  return (
    <StyledModalButton {...touchableProps}>
      <StyledModalButtonCircle ghost={ghost}>{icon}</StyledModalButtonCircle>
      {children && <StyledModalButtonLabel>{children}</StyledModalButtonLabel>}
    </StyledModalButton>
  );
}

const StyledModalButton = styled(Touchable, () => ({alignItems: 'center'}));

/**
 * The radius equals the full side, more than the half a circle needs, and is cut down to it when
 * drawn. The shadow goes with the white circle alone.
 */
const StyledModalButtonCircle = styled(Box, ({colors}, {ghost}: {ghost: boolean}) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: resPx(44),
  height: resPx(44),
  borderRadius: resPx(44),
  ...(ghost
    ? {backgroundColor: 'rgba(255, 255, 255, 0.2)'}
    : {backgroundColor: colors.neutrals.white, boxShadow: '0 1px 1.41px rgba(0, 0, 0, 0.2)'}),
}));

const StyledModalButtonLabel = styled(Text, ({colors, spacing}) => ({
  marginTop: spacing.xs,
  textAlign: 'center',
  color: colors.neutrals.white,
  fontFamily: FontTypes.Roboto700,
  fontSize: resText(14),
  lineHeight: resText(14),
}));
