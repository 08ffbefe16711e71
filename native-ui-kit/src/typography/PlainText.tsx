import {Text, type TextProps} from 'react-native';

/** A text in the system's own face, as large as it was drawn whatever the phone's setting. */
export const PlainText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
