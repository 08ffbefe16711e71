import {useNavigation} from '@react-navigation/native';
import {TransactionReceipt, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {BottomActionsContainer} from '@/modules/Transactions/components/BottomActionsContainer';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';
import {getChargeStatus, TransactionReceiptStatus} from '@/modules/Transactions/utils/getChargeStatus';
import {CustomPOSToast} from './CustomPOSToast';
import {ProductList} from './ProductList';
import {useReceiptRows} from './useReceiptRows';

interface TransactionReceiptPageProps {
  transaction: DetailedTransaction;
  transactionProducts?: TransactionProduct[];
  contactName?: string;
}

export function TransactionReceiptPage({
  transaction,
  transactionProducts = [],
  contactName,
}: TransactionReceiptPageProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {acronym} = useStoreCountry().country;
  const status = getChargeStatus(transaction.transactionStatusId);
  const rows = useReceiptRows({transaction, status, contactName});

  const renderMessage = () => (
    <Typography variant="xs" color={style.message.color}>
      <Typography variant="xs" fontWeight="800" color={style.message.color}>
        {t('mPosReceipt.statusMessage.declinedBold')}
      </Typography>{' '}
      {t('mPosReceipt.statusMessage.declinedReceiptText')}
    </Typography>
  );

  return (
    <View style={style.page}>
      <ScrollView contentContainerStyle={style.content}>
        {acronym === 'CO' && (
          <CustomPOSToast
            title={t('downloadPOSReportTooltips.trxDetail.title')}
            subtitle={t('downloadPOSReportTooltips.trxDetail.subtitle')}
          />
        )}
        <TransactionReceipt rows={rows} transactionStatus={status} errorMessageComponent={renderMessage()} />
        {status === TransactionReceiptStatus.Approved && (
          <ProductList transaction={transaction} products={transactionProducts} />
        )}
      </ScrollView>
      <BottomActionsContainer>
        <RoundedButton
          icon="receipt"
          size={46}
          iconColor={style.button.color}
          bgColor={style.button.backgroundColor}
          label={t('receiptProducts.footerButtons.voucher')}
          onPress={() => navigation.navigate('DownloadReceipt', {transactionId: transaction.id})}
        />
      </BottomActionsContainer>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    content: {gap: spacing.m, padding: spacing.m},
    message: {color: colors.semantic.info.info_700},
    button: {color: colors.neutrals.white, backgroundColor: colors.secondary.secondary_500},
  });
