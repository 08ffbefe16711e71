import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';

/** Asks whether to type in a new client or supplier or to take one from the phone's contacts. */
export function AddContactBottomSheet({navigation, route}: ScreenProps<'AddContactBottomSheetV2'>) {
  const contactTypeId = readContactType(route.params);
  const {t} = useContactTexts(contactTypeId);
  const {spacing} = useTheme().theme;
  const {isAllowedCreateContacts} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();

  const open = (name: 'AddContactV2' | 'ImportContactV2') => {
    if (!isAllowedCreateContacts) return showPermissionDeniedToast();
    navigation.navigate(name, {contact_type_id: contactTypeId});
  };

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
        onPress={() => open('AddContactV2')}
      />
      <PrimaryButton
        text={t('addBottomSheet.importContact')}
        icon="IdContactIcon"
        testID="import-contact-button"
        onPress={() => open('ImportContactV2')}
      />
    </ModalBottomSheet>
  );
}
