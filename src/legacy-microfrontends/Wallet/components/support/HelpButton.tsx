import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {supportPhones} from '@/data/texts/publisher';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/reporting/Logger';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {outsideApps} from '@/platform/outsideApps';
import {WalletButton} from './WalletButton';

/** Opens a chat with the wallet's support line that begins with who is writing. */
export function HelpButton() {
  const {user} = useStartingSession();
  const {country} = useGlobalContext();
  const {style} = useThemedStyleAdapter(HelpButtonStyles);

  const helpAction = () => {
    const name = user?.first_name ? `${user.first_name} ${user.last_name ?? ''} ` : '';
    const text = `Hola soy ${name}de ${country.name ?? ''} y necesito ayuda con ...`;
    outsideApps
      .openChat({phone: supportPhones.wallet, text})
      .catch((error) => Logger.instance.error('WALLET_WHATSAPP_ERROR', {error}));
  };

  return (
    <WalletButton
      icon="WhatsappIcon"
      iconProps={{fill: style.icon.color}}
      text="Contacta a soporte"
      textProps={{style: style.text}}
      testID="wallet-help-button"
      onPress={helpAction}
    />
  );
}

function HelpButtonStyles({colors, typographyOld}: TallimoTheme) {
  return StyleSheet.create({
    icon: {color: colors.neutrals.gray_900},
    text: {...typographyOld.l, color: colors.secondary.secondary_500},
  });
}
