import {useNavigation} from '@react-navigation/native';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo, type ReactElement} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {ContactListCard} from '@/modules/Contact/components/ContactListCard';
import type {StoreContact} from '@/modules/Contact/types';
import {accessibleRows} from '@/modules/core/design/accessibleRows';

interface ContactListProps {
  data: StoreContact[];
  contactTypeId: number;
  header?: ReactElement;
}

export function ContactList({data, contactTypeId, header}: ContactListProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <FlatList
      {...accessibleRows({count: data.length})}
      data={data}
      keyExtractor={({id}) => id}
      ListHeaderComponent={header}
      renderItem={({item}) => (
        <ContactRow id={item.id} name={item.name} phone={item.phone} contactTypeId={contactTypeId} />
      )}
      contentContainerStyle={style.list}
    />
  );
}

interface ContactRowProps extends Pick<StoreContact, 'id' | 'name' | 'phone'> {
  contactTypeId: number;
}

const ContactRow = memo(function ContactRow({id, name, phone, contactTypeId}: ContactRowProps) {
  const {navigate} = useNavigation();
  const openDetail = () => navigate('ContactDetailV2', {contactId: id, contact_type_id: contactTypeId});

  return <ContactListCard item={{name, phone}} onPress={openDetail} />;
});

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({list: {gap: spacing.m, padding: spacing.m}});
