/*
 * Holds the styled pieces a result page is put together from: the modal, its centred container and
 * icon, then texts, a list and a footer. The modal and the icon read the outcome's status, while
 * the others look the same whatever the outcome.
 */
import {FontTypes, resPx} from 'native-ui-kit';
import {Image} from 'react-native';
import {styled} from '../../utils/styled';
import {Box, Row} from '../foundations/Box';
import {Modal} from '../foundations/Modal';
import {Text} from '../foundations/Text';

/**
 * Anything but 'error', a missing status included, gets the look of a success.
 */
interface Outcome {
  status?: string;
}

export const StyledModal = styled(Modal, ({colors, spacing}, {status}: Outcome) => ({
  margin: 0,
  padding: spacing.m,
  backgroundColor: status === 'error' ? colors.semantic.danger_old.danger_200 : colors.tertiary.tertiary_600,
}));

export const StyledContainer = styled(Box, () => ({flex: 1, alignItems: 'center', justifyContent: 'center'}));

/**
 * The auto margin takes free height before centring can. A footer placed beside the icon has one
 * too, so they share it: 200 spare leaves 100 above each.
 */
export const StyledIcon = styled(Image, ({spacing}, {status}: Outcome) => {
  const side = resPx(status === 'error' ? 120 : 64);
  return {width: side, height: side, marginTop: 'auto', marginBottom: status === 'error' ? spacing.xs : spacing.m};
});

export const ResultModalTitle = styled(Text, ({colors, typographyOld}) => ({
  ...typographyOld.xxl,
  textAlign: 'center',
  color: colors.neutrals.white,
  fontFamily: FontTypes.Roboto700,
}));

export const ResultModalDescription = styled(Text, ({colors, spacing, typographies}) => ({
  ...typographies.m,
  marginTop: spacing.xxxs,
  textAlign: 'center',
  color: colors.neutrals.gray_100,
  fontFamily: FontTypes.Roboto,
}));

/**
 * The container centres its children, which would shrink this to its content without the full
 * width.
 */
export const ResultModalContent = styled(Box, () => ({width: '100%', alignItems: 'center'}));

export const ResultModalList = styled(Box, ({colors, spacing}) => ({
  width: '100%',
  padding: spacing.m,
  borderRadius: resPx(10),
  backgroundColor: colors.neutrals.white,
}));

/**
 * Pass gap as false to drop the space below a row, such as the last one.
 */
export const ResultModalListItem = styled(Row, ({spacing}, {gap = true}: {gap?: boolean}) => ({
  alignItems: 'center',
  marginBottom: gap ? spacing.s : 0,
}));

export const ResultModalListItemLabel = styled(Text, ({colors, spacing, typographyOld}) => ({
  ...typographyOld.m,
  marginLeft: spacing.xs,
  color: colors.neutrals.gray_700,
  fontFamily: FontTypes.Roboto,
}));

export const ResultModalListItemValue = styled(Text, ({colors, spacing, typographyOld}) => ({
  ...typographyOld.m,
  flex: 1,
  // Lets a browser break a long word.
  minWidth: 0,
  marginLeft: spacing.m,
  textAlign: 'right',
  color: colors.secondary.secondary_700,
  fontFamily: FontTypes.Roboto700,
}));

export const ResultModalFooter = styled(Row, () => ({width: '100%', marginTop: 'auto', justifyContent: 'center'}));

/**
 * Two columns fill the footer; a single one is centred by it.
 */
export const ResultModalFooterColumn = styled(Box, () => ({width: '50%', alignItems: 'center'}));
