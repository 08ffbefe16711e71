/*
 * Lists the phone's contacts, each with a label that says whether it can be added or already
 * exists. A press passes the guard in add, shuts the list through setEnableList and then sends the
 * contact with the store's country and the contact type. The frame and the rows draw on the same
 * styles, in which enableList decides whether the list can be touched.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ContactListCard} from '@/modules/Contact/components/ContactListCard';
import {useAddContact} from '@/modules/Contact/hooks/useAddContact';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useEnableList} from '@/modules/Contact/hooks/useEnableList';
import {useSession} from '@/modules/core/session/SessionContext';
import type {ImportableContact} from './useImportableContacts';

interface ImportContactListProps {
  contacts: ImportableContact[];
  contactTypeId: number;
}

export function ImportContactList({contacts, contactTypeId}: ImportContactListProps) {
  // While this is false the list stays in view at half opacity, but takes no touches.
  const {enableList} = useEnableList();
  const {style} = useThemedStyleAdapter(createStyles, {enableList});
  // The footer is as high as this inset, so the last row can be scrolled clear of the screen's
  // edge.
  const {bottom} = useSafeAreaInsets();

  return (
    <View style={style.frame}>
      <FlatList
        data={contacts}
        keyExtractor={({id}) => id}
        renderItem={({item}) => <ImportContactRow {...item} contactTypeId={contactTypeId} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={style.list}
        ListFooterComponent={<View style={{height: bottom}} />}
      />
    </View>
  );
}

/** Each row keeps its own request, so that one whose answer was lost isn't taken for another's. */
const ImportContactRow = memo(function ImportContactRow({
  name,
  phone,
  exists,
  contactTypeId,
}: ImportableContact & {contactTypeId: number}) {
  const {t} = useContactTexts(contactTypeId);
  const {store} = useSession();
  const {addContactFn, enableList, setEnableList} = useAddContact(contactTypeId);
  const {style} = useThemedStyleAdapter(createStyles, {enableList});

  // A contact needs a name, so a number without one is its own.
  const person = name ? {name, phone} : {name: phone};
  // Goes before the name in the accessibility label, or a screen reader would say the same word
  // for each row.
  const label = t(exists ? 'importContactList.added' : 'importContactList.add');

  const add = () => {
    // The button stays enabled, so a press on an added contact or a shut list has to be dropped
    // here.
    if (exists || !enableList) return;
    // Comes before the request, so that the list is shut while it runs.
    setEnableList(false);
    // The phone is given again because a person without a name has lost it: 555 alone makes {name:
    // 555}, and the request needs 555 as both name and phone.
    void addContactFn({...person, phone, countryId: store.countryId, contactTypeId});
  };

  return (
    <ContactListCard item={person}>
      {/* Never disabled, or who uses a keyboard would start again at the top after each contact. */}
      <Pressable role="button" accessibilityLabel={`${label} ${person.name}`} style={style.button} onPress={add}>
        <Typography fontWeight="800" textStyle={exists ? style.added : style.add}>
          {label}
        </Typography>
      </Pressable>
    </ContactListCard>
  );
});

/**
 * enableList changes the frame alone; the rows pass it because the type asks for it.
 */
const createStyles = ({colors, spacing, enableList}: TallimoTheme & {enableList: boolean}) =>
  StyleSheet.create({
    frame: {flex: 1, opacity: enableList ? 1 : 0.5, pointerEvents: enableList ? 'auto' : 'none'},
    list: {gap: spacing.m, padding: spacing.m},
    // As high as the row, whose padding it takes back.
    button: {
      alignSelf: 'stretch',
      justifyContent: 'center',
      marginVertical: -spacing.s,
      marginRight: -spacing.m,
      paddingHorizontal: spacing.m,
    },
    add: {textDecorationLine: 'underline'},
    added: {color: colors.semantic.success.success_500},
  });
