import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {printer} from '@/platform/printer';
import {useSaleConfirmationPrint} from './useSaleConfirmationPrint';

/** Says that a sale was recorded, and offers its receipt. */
export function SaleConfirmationModal({navigation, route}: ScreenProps<'SaleConfirmationModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {transactionDetail, contact, isDebt = false} = route.params;
  const {id: transactionId, value} = transactionDetail.transaction;
  const {printSale, isPrinting} = useSaleConfirmationPrint({transactionId, contact});

  const description = t(isDebt ? 'saleConfirmation.debtDescription' : 'saleConfirmation.description', {
    amount: formatCurrency(value),
    contactName: contact?.name,
  });

  const openReceipt = () => {
    navigation.goBack();
    navigation.navigate('DownloadReceipt', {transactionId});
  };

  return (
    <ModalBottomSheet onClose={navigation.goBack} modalScrollContentStyle={style.content}>
      <AppImage source="modules.transactions.successCheck" resizeMode="contain" style={style.image} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={style.text}>
        {t(isDebt ? 'saleConfirmation.debtTitle' : 'saleConfirmation.title')}
      </Typography>
      <Typography textStyle={[style.text, style.description]}>
        {description.split(/<\/?bold>/).map((part, index) => (
          <Typography key={index} fontWeight={index % 2 ? '800' : '400'}>
            {part}
          </Typography>
        ))}
      </Typography>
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

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.s},
    image: {alignSelf: 'center', width: resPx(80), height: resPx(80)},
    text: {textAlign: 'center'},
    description: {marginBottom: spacing.xs},
  });
