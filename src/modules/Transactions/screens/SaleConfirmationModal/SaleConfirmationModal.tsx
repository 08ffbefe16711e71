/*
 * Confirms a recorded sale or debt with its amount and contact, and leads on to the receipt. The
 * sale comes from the route's parameters, while printing is left to a hook that gets only the id
 * and the contact. The print button is shown only where the platform has a printer available.
 */
import {PrimaryButton, Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {ModalMessage} from '@/modules/core/design/sheets/ModalMessage';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {printer} from '@/platform/printer';
import {useSaleConfirmationPrint} from './useSaleConfirmationPrint';

/** Says that a sale was recorded, and offers its receipt. */
export function SaleConfirmationModal({navigation, route}: ScreenProps<'SaleConfirmationModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {spacing} = useTheme().theme;
  const {formatCurrency} = useFormatCurrency();
  // A missing paid means that nothing was paid at once, so the full value is shown.
  const {transactionDetail, contact, isDebt = false, paid = 0} = route.params;
  const {id: transactionId, value} = transactionDetail.transaction;
  const {printSale, isPrinting} = useSaleConfirmationPrint({transactionId, contact});

  // For a debt of 50,000 with 20,000 paid, the amount is 30,000. The text is later split at its
  // bold tags, opening and closing alike, so parts with an odd index are the bold ones. This holds
  // for a text that begins with a tag too, as its first part is then empty. Tags in the
  // translations have to come in pairs.
  const description = t(isDebt ? 'saleConfirmation.debtDescription' : 'saleConfirmation.description', {
    amount: formatCurrency(roundMoney(value - paid)),
    contactName: contact?.name,
  });

  const openReceipt = () => {
    // Closes the confirmation first, so that going back from the receipt doesn't return to it.
    navigation.goBack();
    navigation.navigate('DownloadReceipt', {transactionId});
  };

  return (
    <ModalBottomSheet onClose={navigation.goBack} modalScrollContentStyle={{gap: spacing.m}}>
      <ModalMessage
        img="modules.transactions.successCheck"
        title={t(isDebt ? 'saleConfirmation.debtTitle' : 'saleConfirmation.title')}
        subtitle={description.split(/<\/?bold>/).map((part, index) => (
          <Typography key={index} fontWeight={index % 2 ? '800' : '400'}>
            {part}
          </Typography>
        ))}
      />
      <PrimaryButton icon="ReceiptIcon" text={t('saleConfirmation.downloadButton')} onPress={openReceipt} />
      {printer.isAvailable && (
        <PrimaryButton
          colorScheme="SECONDARY"
          icon="PrinterIcon"
          text={t('saleConfirmation.printButton')}
          state={isPrinting ? 'LOADING' : 'DEFAULT'}
          onPress={printSale}
        />
      )}
    </ModalBottomSheet>
  );
}
