import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useGetTransactionsByContact} from '@/modules/Contact/hooks/useGetTransactionsByContact';
import {ContactTransactionType, type ContactDebtsBalance, type StoreContact} from '@/modules/Contact/types';
import {Divider} from '@/modules/core/design/Divider';
import {ListEnd} from '@/modules/core/design/ListEnd';
import {LongList} from '@/modules/core/design/LongList';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {getConcept} from '@/modules/Transactions/utils/getConcept';
import {ContactSummary} from './ContactSummary';
import {ControlButtons} from './ControlButtons';
import {DebtCard} from './DebtCard';

interface DebtListProps {
  contact: StoreContact;
  contactTypeId: number;
  balance: ContactDebtsBalance;
}

/** The debts of a contact below what they come to. */
export function DebtList({contact, contactTypeId, balance}: DebtListProps) {
  const {t} = useContactTexts(contactTypeId);
  const {t: tApp} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {transactions, isError, refetch, ...pages} = useGetTransactionsByContact({
    contactId: contact.id,
    type: ContactTransactionType.DEBTS,
  });
  const pending = roundMoney(balance.debts - balance.payments);
  const shared = {contact, contactTypeId, balance, pending};

  const renderEnd = () => {
    if (transactions.length > 0) return <ListEnd pages={pages} />;
    if (isError) return <GenericError onPress={refetch} />;
    return balance.debtsCount > 0 && <LoadingSpinner />;
  };

  return (
    <LongList
      rows={pending === 0 ? [] : transactions}
      loadMore={pages.loadMore}
      ListHeaderComponent={
        <View style={style.header}>
          <ContactSummary {...shared} />
          {pending !== 0 && (
            <>
              <ControlButtons {...shared} transactions={transactions} />
              <Typography role="heading" fontWeight="800" textStyle={style.title}>
                {t('contactDetail.receivableSales.title')}
              </Typography>
            </>
          )}
        </View>
      }
      renderRow={(debt) => (
        <DebtCard title={getConcept(debt, tApp)} value={debt.value} date={debt.date} contactTypeId={contactTypeId} />
      )}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={pending === 0 ? null : <View style={style.end}>{renderEnd()}</View>}
      contentContainerStyle={style.list}
    />
  );
}

const Separator = () => <Divider height={1} />;

function createStyles({colors, spacing}: TallimoTheme) {
  const {white} = colors.neutrals;
  const corner = resPx(10);

  return StyleSheet.create({
    list: {padding: spacing.m},
    header: {gap: spacing.m},
    // The title, the rows and the end look like one panel.
    title: {
      padding: spacing.m,
      paddingBottom: spacing.xs,
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
      backgroundColor: white,
    },
    end: {
      minHeight: spacing.m,
      borderBottomLeftRadius: corner,
      borderBottomRightRadius: corner,
      backgroundColor: white,
    },
  });
}
