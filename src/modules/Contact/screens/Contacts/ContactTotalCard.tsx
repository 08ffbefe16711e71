import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import type {StoreContact} from '@/modules/Contact/types';
import {Card} from '@/modules/core/design/Card';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';

interface ContactTotalCardProps {
  contacts: StoreContact[];
  isLoading: boolean;
  contactTypeId: number;
}

/** How many clients or suppliers the list below holds. */
export function ContactTotalCard({contacts, isLoading, contactTypeId}: ContactTotalCardProps) {
  const {t} = useContactTexts(contactTypeId);
  const {style} = useThemedStyleAdapter(createStyles);
  const image = contactTypeId === CONTACT_TYPES.Client ? 'core.book' : 'modules.contact.inventoryBox';

  return (
    <Card style={style.card}>
      <AppImage source={image} resizeMode="contain" width={resPx(48)} height={resPx(48)} />
      {isLoading ? (
        <>
          <ActivityIndicator size="small" />
          <Typography variant="s">{t('loading')}</Typography>
        </>
      ) : (
        <View>
          <Typography fontWeight="800">{t('contactsTotal')}</Typography>
          <Typography variant="s" textStyle={style.total}>
            {contacts.length} {t('aggregates', {count: contacts.length})}
          </Typography>
        </View>
      )}
    </Card>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {flexDirection: 'row', alignItems: 'center', gap: spacing.m},
    total: {color: colors.neutrals.gray_800},
  });
