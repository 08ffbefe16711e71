import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import {ModalBottomSheet} from '@/modules/core/design/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';

/** Asks whether to type in a new client or supplier or to take one from the phone's contacts. */
export function AddContactBottomSheet({navigation, route}: ScreenProps<'AddContactBottomSheetV2'>) {
  const contactTypeId = readContactType(route.params);
  const {t} = useContactTexts(contactTypeId);
  const {spacing} = useTheme().theme;

  return (
    <ModalBottomSheet
      title={t('addBottomSheet.title')}
      modalScrollContentStyle={{gap: spacing.s}}
      onClose={navigation.goBack}
    >
      <PrimaryButton
        text={t('addBottomSheet.addContact')}
        icon="AddProfile"
        testID="add-contact-button"
        onPress={() => navigation.navigate('AddContactV2', {contact_type_id: contactTypeId})}
      />
      <PrimaryButton
        text={t('addBottomSheet.importContact')}
        icon="IdContactIcon"
        testID="import-contact-button"
        onPress={() => navigation.navigate('ImportContactV2', {contact_type_id: contactTypeId})}
      />
    </ModalBottomSheet>
  );
}
