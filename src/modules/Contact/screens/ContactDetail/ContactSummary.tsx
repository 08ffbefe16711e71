import {Icon, resPx, TopAlert, useTheme} from 'native-ui-kit';
import {SummaryList} from '@/modules/Contact/components/SummaryList';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import type {ContactDebtsBalance, StoreContact} from '@/modules/Contact/types';
import {Divider} from '@/modules/core/design/Divider';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
import {ContactInfo} from './ContactInfo';
import {DebtTotal} from './DebtTotal';
import {SummaryPanel} from './SummaryPanel';

interface ContactSummaryProps {
  contact: StoreContact;
  contactTypeId: number;
  balance: ContactDebtsBalance;
  pending: number;
}

/** Who the contact is and how much is still to be paid. */
export function ContactSummary({contact, contactTypeId, balance, pending}: ContactSummaryProps) {
  const {t} = useContactTexts(contactTypeId);
  const {formatCurrency} = useFormatCurrency();
  const {colors} = useTheme().theme;
  const iconLook = {width: resPx(20), height: resPx(20)};

  return (
    <SummaryPanel>
      <ContactInfo name={contact.name} phone={contact.phone} />
      <Divider height={1} />
      <DebtTotal contactTypeId={contactTypeId} total={pending} />
      {pending === 0 ? (
        <TopAlert
          withBorder
          type={contactTypeId === CONTACT_TYPES.Client ? 'info' : 'success'}
          text={t('contactDetail.emptyState.title')}
        />
      ) : (
        <>
          <Divider height={1} />
          <SummaryList
            items={[
              {
                icon: <AppIcon name="receipt" {...iconLook} />,
                label: t('contactDetail.summaryList.total'),
                value: String(balance.debtsCount),
              },
              {
                icon: <Icon name="CashIcon" {...iconLook} />,
                label: t('contactDetail.summaryList.paymentsNumber'),
                value: String(balance.paymentsCount),
              },
              {
                icon: <AppIcon name="checkCircle" {...iconLook} />,
                label: t('contactDetail.summaryList.totalPayments'),
                value: formatCurrency(balance.payments),
                color: colors.semantic.success.success_500,
              },
            ]}
          />
        </>
      )}
    </SummaryPanel>
  );
}
