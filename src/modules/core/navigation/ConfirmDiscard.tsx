import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from './ScreenProps';

/** Asks before a form with unsaved changes is left. */
export function ConfirmDiscard({navigation, route}: ScreenProps<'ConfirmDiscard'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.confirmDiscard'});
  const {style} = useThemedStyleAdapter(createStyles);
  const leave = () => {
    navigation.goBack();
    route.params.onConfirm();
  };

  return (
    <ModalBottomSheet onClose={navigation.goBack} modalScrollContentStyle={style.content}>
      <AppImage source="core.alert" resizeMode="contain" style={style.image} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={style.title}>
        {t('title')}
      </Typography>
      <PrimaryButton text={t('cancel')} onPress={navigation.goBack} />
      <PrimaryButton text={t('confirm')} colorScheme="SECONDARY" onPress={leave} />
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.s},
    image: {alignSelf: 'center', width: resPx(80), height: resPx(80)},
    title: {marginBottom: spacing.xs, textAlign: 'center'},
  });
