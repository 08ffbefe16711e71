/*
 * Shows a bottom sheet that sends the user to the profile editor and takes itself away as soon as
 * the session's user has a first name. The button only navigates; it closes nothing. The way back
 * hangs on the session: once the editor has led to a name there, the focus effect finds it and
 * leaves.
 */
import {useFocusEffect} from '@react-navigation/native';
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useCallback} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';

/** Asks a user without a name to complete the profile, and goes once there is one. */
export function CompleteProfileModal({navigation}: ScreenProps<'CompleteProfileModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'home.completeProfile.modal'});
  const {style} = useThemedStyleAdapter(createStyles);
  // An empty first name counts as missing too, since the effect below only tests whether it is
  // truthy.
  const {id, first_name: firstName} = useSession().user;

  // Runs on each focus, and again if the name changes while the sheet is focused. A name that is
  // already there on the first focus closes the sheet at once. The useCallback matters: a new
  // function on each render would run the effect each time.
  useFocusEffect(
    useCallback(() => {
      if (firstName) navigation.goBack();
    }, [firstName, navigation]),
  );

  return (
    <ModalBottomSheet onClose={navigation.goBack} modalHeaderStyle={style.header} modalContentStyle={style.scroll}>
      <AppImage source="modules.movements.profile" resizeMode="contain" style={style.image} />
      <Typography variant="l" fontWeight="800" textStyle={style.text}>
        {t('title')}
      </Typography>
      <Typography variant="m" textStyle={style.text}>
        {t('description')}
      </Typography>
      <PrimaryButton
        colorScheme="PRIMARY"
        text={t('button')}
        containerStyle={style.button}
        onPress={() => navigation.navigate('Profile', {screen: 'EditUser', params: {user_id: id}})}
      />
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    header: {paddingBottom: 0},
    scroll: {paddingTop: 0},
    image: {alignSelf: 'center', width: resPx(80), height: resPx(80)},
    text: {textAlign: 'center', marginTop: spacing.xs},
    button: {marginTop: spacing.m},
  });
