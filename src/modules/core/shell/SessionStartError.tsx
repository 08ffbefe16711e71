import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {launchScreen} from '@/platform/launchScreen';
import {endSession} from '../session/endSession';

/** Shown when user or stores could not be loaded. */
export function SessionStartError({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'menu.commons'});
  const {style} = useThemedStyleAdapter(createStyles);

  useEffect(() => launchScreen.hide(), []);

  return (
    <SafeAreaView style={style.screen}>
      <GenericError onPress={onRetry} />
      <View style={style.footer}>
        <PrimaryButton text={t('logout')} colorScheme="SECONDARY" onPress={() => endSession().catch(() => {})} />
      </View>
    </SafeAreaView>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({screen: {flex: 1, backgroundColor: colors.neutrals.white}, footer: {padding: spacing.m}});
