import {Loader, themes} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {Text} from '../components/foundations/Text';
import {Touchable} from '../components/foundations/Touchable';
import {fsTag} from '../utils/fsTag';
import {useVPCompleted} from './useVPCompleted';

/** Skips the rest of the introduction. */
export function FinishControl({showsProgress = false}: {showsProgress?: boolean}) {
  const {complete, isBusy} = useVPCompleted();

  return (
    <Touchable testID={fsTag`vp-completed-cta`} style={styles.control} onPress={complete}>
      {showsProgress && isBusy ? (
        <Loader size="m" color={secondary_500} />
      ) : (
        <Text style={styles.text}>Ir a Mi Dinero</Text>
      )}
    </Touchable>
  );
}

const {colors, spacing, typographies} = themes.tallimoTheme;
const {secondary_500} = colors.secondary;

const styles = StyleSheet.create({
  control: {minHeight: 44, justifyContent: 'center', marginRight: spacing.wp.sm},
  text: {...typographies.l, lineHeight: typographies.l.fontSize, color: secondary_500},
});
