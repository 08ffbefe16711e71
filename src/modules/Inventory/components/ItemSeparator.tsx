import {resPx} from 'native-ui-kit';
import {View} from 'react-native';

export const SEPARATOR_HEIGHT = resPx(16);

/** The room between two cards of a list. */
export const ItemSeparator = () => <View style={{height: SEPARATOR_HEIGHT}} testID="item-separator" />;
