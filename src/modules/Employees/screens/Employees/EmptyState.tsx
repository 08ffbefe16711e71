import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {AppImage} from '@/modules/core/design/images/AppImage';

/** Nobody works in the store yet. `onCreate` is missing for those who may not change that. */
export function EmptyState({onCreate}: {onCreate?: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();

  return (
    <View style={style.column}>
      <AppImage source="core.search" resizeMode="contain" alt="" style={style.picture} />
      <Typography role="heading" variant="xl" fontWeight="800" textStyle={style.title}>
        {t('emptyState.title')}
      </Typography>
      <Typography textStyle={style.text}>{t('emptyState.content')}</Typography>
      {onCreate && (
        <View style={style.button}>
          <PrimaryButton
            text={t('actions.create')}
            disabled={!isConnected}
            testID="create-employee-button"
            onPress={onCreate}
          />
        </View>
      )}
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {flex: 1, justifyContent: 'center', paddingHorizontal: spacing.m},
    picture: {height: resPx(144)},
    title: {marginTop: spacing.m, textAlign: 'center'},
    text: {marginTop: spacing.xs, color: colors.neutrals.gray_800, textAlign: 'center'},
    button: {marginTop: spacing.l},
  });
