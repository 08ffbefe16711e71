/*
 * Shows the delete question as a modal sheet with a picture, a heading and two buttons. Confirming
 * sends the contact through useDeleteContact, whose pending state locks the buttons and onClose
 * until the request ends. Success pops the sheet with the screens beneath it; after a failure
 * nothing here navigates, so the user can try again.
 */
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useStoreContact} from '@/modules/Contact/hooks/useStoreContact';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useDeleteContact} from './useDeleteContact';

/** Asks before a client or supplier is deleted, and then leads back to the list. */
export function DeleteContactBottomSheet({navigation, route}: ScreenProps<'DeleteContactBottomSheetV2'>) {
  const {contactId, origin} = route.params;
  const contactTypeId = readContactType(route.params);
  const {t} = useContactTexts(contactTypeId);
  const {style} = useThemedStyleAdapter(createStyles);
  // The contact may be undefined, and spreading it then adds nothing. The id and type from the
  // route are written after the spread, so they win in either case.
  const {contact} = useStoreContact({contactId, contactTypeId});
  const {deleteContactFn, isPending} = useDeleteContact(contactTypeId, {
    // The count includes the sheet itself: 2 removes it and the screen beneath, 3 also removes the
    // contact form from which it was opened.
    onDeleted() {
      // Somebody may have opened another screen in the meantime.
      if (navigation.isFocused()) navigation.pop(origin === 'contactForm' ? 3 : 2);
    },
  });

  return (
    <ModalBottomSheet
      onClose={() => !isPending && navigation.goBack()}
      modalScrollContentStyle={style.content}
      footer={
        <BottomActions>
          <PrimaryButton
            colorScheme="DANGER"
            text={t('contactDetail.deleteBottomSheet.ctaDelete')}
            disabled={isPending}
            onPress={() => deleteContactFn({...contact, id: contactId, contactTypeId})}
          />
          <PrimaryButton
            text={t('contactDetail.deleteBottomSheet.ctaCancel')}
            disabled={isPending}
            containerStyle={style.cancel}
            onPress={navigation.goBack}
          />
        </BottomActions>
      }
    >
      <AppImage source="core.delete" resizeMode="contain" width={resPx(80)} height={resPx(80)} />
      <Typography role="heading" fontWeight="800" textStyle={style.question}>
        {t('contactDetail.deleteBottomSheet.title')}
      </Typography>
    </ModalBottomSheet>
  );
}

/**
 * The spacing comes from the theme, so the styles are made through the adapter and not once at
 * load.
 */
const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {alignItems: 'center', gap: spacing.m},
    question: {textAlign: 'center'},
    cancel: {marginTop: spacing.xs},
  });
