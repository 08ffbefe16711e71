import {FontTypes, InputV2, resPx, resText, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import {StyleSheet} from 'react-native';

interface InputUrlProps extends InputV2Props {
  /** Stands before what is typed. */
  baseUrl: string;
}

export function InputUrl({baseUrl, style: textStyle, ...inputProps}: InputUrlProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <InputV2
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      clearTextOnFocus={false}
      {...inputProps}
      prefixComponent={
        <Typography numberOfLines={1} ellipsizeMode="head" textStyle={style.base}>
          {baseUrl}
        </Typography>
      }
      style={[style.text, textStyle]}
    />
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    base: {maxWidth: '65%', paddingLeft: resPx(16), color: colors.neutrals.gray_700},
    text: {
      height: '100%',
      paddingRight: resPx(16),
      fontFamily: FontTypes.Regular,
      fontSize: resText(16),
      color: colors.neutrals.gray_900,
    },
  });
