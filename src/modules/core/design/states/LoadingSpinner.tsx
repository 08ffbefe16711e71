/*
 * Centres the platform's activity indicator in the space it is given, with a spoken notice if it
 * is still there after a second.
 */
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type ActivityIndicatorProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import {SpokenLoading} from './SpokenLoading';

interface LoadingSpinnerProps extends ActivityIndicatorProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Other props, style included, go to the indicator and can replace its label; containerStyle goes
 * to the view around it.
 */
export const LoadingSpinner = ({testID = 'loading-spinner', containerStyle, ...props}: LoadingSpinnerProps) => (
  <View testID={testID} style={[styles.container, containerStyle]}>
    <ActivityIndicator accessibilityLabel={getSpokenLabel('loading')} {...props} />
    <SpokenLoading />
  </View>
);

const styles = StyleSheet.create({container: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
