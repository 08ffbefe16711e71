import {Pressable, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSession} from '@/modules/core/session/SessionContext';
import {Text} from '../components/foundations/Text';
import {colors, corners, spacing} from '../components/foundations/tokens';
import {setFirstTimes} from '../services/firstTimes';
import {useWalkthrough} from './WalkthroughContext';

const TOTAL_STEPS = 2;

/** Takes every press while the walkthrough runs: it goes on, and after the last step it isn't shown again. */
export function TapWalkthrough() {
  const {user} = useSession();
  const {top = 0} = useSafeAreaInsets();
  const {currentStep, currentStepNumber, next, finish} = useWalkthrough();
  const progress = `${currentStepNumber} de ${TOTAL_STEPS}`;

  const handlePress = () => {
    if (currentStepNumber < TOTAL_STEPS) {
      next();
      return;
    }
    finish();
    void setFirstTimes({props: {walkthroughWalletHome: true}, user_id: user?.id ?? ''});
  };

  return (
    <Pressable
      role="button"
      aria-label={`${progress}. ${currentStep?.text}. Toca para continuar`}
      style={[styles.layer, {paddingTop: top + spacing.xs}]}
      onPress={handlePress}
    >
      <Text.Sm color="neutrals.white" style={styles.text}>
        {progress}
      </Text.Sm>
      <Text bold color="primary.100" style={styles.text}>
        Toca para continuar
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: spacing.xxxl,
    paddingHorizontal: spacing.m,
  },
  // Both lie over the texts of the page.
  text: {
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.sm,
    borderRadius: corners.l,
    backgroundColor: colors.neutrals[900],
  },
});
