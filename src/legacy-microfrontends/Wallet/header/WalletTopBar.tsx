/*
 * Gives a wallet screen its top bar, with a back arrow and, if asked for, a help action that opens
 * the help route and records an event. It takes navigation from context, so it must be rendered
 * inside a navigator.
 */
import {useNavigation} from '@react-navigation/native';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {Question} from '../components/icons/Interface';
import {TopBar} from '../components/page/TopBar';
import {EVENT_NAME, eventHandler} from '../events';
import {fsTag} from '../utils/fsTag';

interface WalletTopBarProps {
  title: string;
  hasHelp?: boolean;
}

export function WalletTopBar({title, hasHelp = false}: WalletTopBarProps) {
  const navigation = useNavigation<AppNavigation>();

  // A second press must not close the page below as well.
  const goBack = () => navigation.isFocused() && navigation.goBack();
  const openHelp = () => {
    navigation.navigate('NEW_HELP');
    eventHandler(['amplitude', 'braze'], EVENT_NAME.WALLET_HOME_HELP_STARTED);
  };
  const help = {Icon: Question, 'aria-label': getSpokenLabel('help'), testID: fsTag`help-cta`, onPress: openHelp};

  // The help action is built on each render but handed over only with hasHelp; undefined leaves
  // that end of the bar without one.
  return (
    <TopBar.Internal
      title={title}
      onBackPress={goBack}
      backPressProps={{testID: fsTag`back-cta`}}
      actionEnd={hasHelp ? help : undefined}
    />
  );
}
