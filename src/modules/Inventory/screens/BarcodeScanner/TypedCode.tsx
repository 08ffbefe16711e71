import {InputV2, PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';

/** For a code that no camera can read. */
export function TypedCode({onSubmit}: {onSubmit: (code: string) => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.barcode'});
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const [text, setText] = useState('');
  const code = text.trim();

  const submit = () => {
    if (!code) return;
    setText('');
    onSubmit(code);
  };

  return (
    <View style={style.row}>
      <InputV2
        label={t('typedCode')}
        value={text}
        inputMode="numeric"
        // The next code can be typed at once.
        blurOnSubmit={false}
        containerStyle={style.field}
        onChangeText={setText}
        onSubmitEditing={submit}
      />
      <PrimaryButton text={t('addCode')} disabled={!code} onPress={submit} />
    </View>
  );
}

const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: spacing.s,
      padding: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
      backgroundColor: colors.neutrals.white,
    },
    field: {flex: 1},
  });
