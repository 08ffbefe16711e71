import {NavigationContext} from '@react-navigation/native';
import {PrimaryButton, resPx} from 'native-ui-kit';
import {Component, useContext, useEffect, type ErrorInfo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {forgetLastRun} from '@/modules/core/query/queryClient';
import {crashReporter} from '@/platform/crashReporter';
import {launchScreen} from '@/platform/launchScreen';
import {useIconLabels} from '../design/useIconLabels';

interface ScreenBoundaryProps {
  /** Names the screen in the report. */
  name: string;
  /** What is shown in place of a part that broke; a whole screen has its own message. */
  fallback?: ReactNode;
  children: ReactNode;
}

/** Keeps a screen, or a part of one, that breaks from taking the whole app with it. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  componentDidCatch(error: Error, {componentStack}: ErrorInfo) {
    crashReporter.captureException(error, {tags: {screen: this.props.name}, extra: {componentStack}});
    // An earlier version may have left answers that this one can't read.
    if (forgetLastRun()) this.setState({hasFailed: false});
  }

  render() {
    const {children, fallback} = this.props;
    if (!this.state.hasFailed) return children;
    if (fallback !== undefined) return fallback;
    return <ScreenError onRetry={() => this.setState({hasFailed: false})} />;
  }
}

interface ScreenErrorProps {
  isOffline?: boolean;
  onRetry: () => void;
}

/** Stands in place of a screen that can't be shown, with the way back that the screen may have had itself. */
export function ScreenError({isOffline = false, onRetry}: ScreenErrorProps) {
  const {back} = useIconLabels();
  const navigation = useContext(NavigationContext);
  const {bottom} = useSafeAreaInsets();

  // At a start it would lie over the buttons.
  useEffect(() => launchScreen.hide(), []);

  return (
    <View style={styles.screen}>
      {isOffline ? <Offline onPress={onRetry} /> : <GenericError onPress={onRetry} />}
      {/* From a tab the tab bar leads on. */}
      {navigation?.canGoBack() && navigation.getState().type !== 'tab' && (
        <View style={[styles.footer, {marginBottom: bottom}]}>
          <PrimaryButton text={back} colorScheme="SECONDARY" onPress={navigation.goBack} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: '#fff'}, footer: {padding: resPx(16)}});
