import {FontTypes, Icon, resPx, useTheme} from 'native-ui-kit';
import {styled} from '../../utils/styled';
import {openSupportChat} from '../../utils/support';
import {Box} from '../foundations/Box';
import {Text} from '../foundations/Text';
import {Touchable} from '../foundations/Touchable';

/** Offers a chat with support at the bottom of a page. */
export function HelpWhatsappFooter({helpText}: {helpText?: string}) {
  const {theme} = useTheme();

  return (
    <StyledContainer>
      <StyledHelpText>{helpText}</StyledHelpText>
      <StyledWhatsappButton onPress={openSupportChat}>
        <Icon name="WhatsappIcon" fill={theme.colors.secondary.secondary_500} width={resPx(20)} height={resPx(20)} />
        <StyledWhatsappButtonText>Contacta a soporte</StyledWhatsappButtonText>
      </StyledWhatsappButton>
    </StyledContainer>
  );
}

const StyledContainer = styled(Box, ({spacing}) => ({marginTop: 'auto', padding: spacing.m}));

const StyledHelpText = styled(Text, ({colors, typographies}) => ({
  ...typographies.s,
  textAlign: 'center',
  color: colors.neutrals.gray_700,
  fontFamily: FontTypes.Roboto,
}));

const StyledWhatsappButton = styled(Touchable, ({colors, spacing, corners}) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  marginTop: spacing.xs,
  padding: spacing.xs,
  borderWidth: 0.5,
  borderColor: colors.secondary.secondary_700,
  borderRadius: corners.xxl,
  backgroundColor: colors.neutrals.white,
}));

const StyledWhatsappButtonText = styled(Text, ({colors, spacing, typographies}) => ({
  ...typographies.m,
  marginLeft: spacing.xs,
  color: colors.secondary.secondary_500,
  fontFamily: FontTypes.Roboto700,
}));
