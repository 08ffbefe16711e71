import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {BottomActionsContainer} from '@/modules/Transactions/components/BottomActionsContainer';
import {safeParse} from '@/modules/Transactions/repositories/transactionDtoToTransaction';
import {PosTrxStatus} from '@/modules/Transactions/transactionEnumerations';
import {CancelPosTransactionDrawer} from './CancelPosTransactionDrawer';
import {FooterButtons} from './FooterButtons';
import {useDeletePosTransaction} from './useDeletePosTransaction';
import {useWritePosTransaction} from './useWritePosTransaction';

const ON_CREDIT = 1;

/** The tabs that lead on from here. */
const routeNavigation = {BALANCE: 'Balance', DEBT: 'Debts'} as const;

/** A sale that waits on the card terminal, is being charged there, or is kept from it by an earlier one. */
export function PosTransactionStatus({route, navigation}: ScreenProps<'PosTransactionStatus'>) {
  const {transactionType, transactionData, mposTrxStatus: status, newTrxFormData = {}} = route.params;
  const {id: transactionId, storeId, userId, value, paymentsData} = transactionData;
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.dataphoneTransactionSale'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const [isAskingToCancel, setIsAskingToCancel] = useState(false);

  const terminal = safeParse(paymentsData);
  const terminalId = String(terminal?.terminalId ?? terminal?.terminal_id ?? '');
  const charge = {userId, terminalId, storeId, transactionId};
  const isOnCredit = transactionType === ON_CREDIT;
  const isBlocked = status === PosTrxStatus.CREATION_WARNING;
  const amount = formatCurrency(Number(value));

  const {deletePosTransaction, isDeleting} = useDeletePosTransaction({onDeleted: navigation.goBack});
  const {writePosTransaction, isWriting} = useWritePosTransaction({
    onCreated: (created) =>
      navigation.navigate('PosTransactionStatus', {
        transactionType,
        transactionData: created,
        mposTrxStatus: PosTrxStatus.CREATED,
      }),
  });

  const returnToTab = () => {
    if (isOnCredit) navigation.navigate(routeNavigation.DEBT);
    // What was searched for there stays.
    else navigation.navigate(routeNavigation.BALANCE, {tabId: '0'}, {merge: true});
  };
  const startNewSale = () => {
    const request = isOnCredit ? STORAGE_KEYS.newCreditSaleRequest : STORAGE_KEYS.newSaleRequest;
    jsonStorage.setItem(request, {openModal: true}).then(returnToTab, () => {});
  };
  const cancel = () => {
    if (isBlocked) void writePosTransaction({blockingCharge: charge, newCharge: newTrxFormData});
    else setIsAskingToCancel(true);
  };

  useBackPress(() => {
    if (isBlocked) navigation.goBack();
    else returnToTab();
    return true;
  });

  const renderAmount = (color?: string) => (
    <Typography variant="xl" fontWeight="800" color={color ?? style.amount.color} textStyle={style.text}>
      {amount}
    </Typography>
  );

  return (
    <View style={style.page}>
      <ScrollView contentContainerStyle={style.content}>
        <View style={style.terminal}>
          <View style={style.badge}>
            <AppIcon name="pos" size={resPx(11)} />
          </View>
          <Typography variant="s">
            POS No.
            <Typography variant="s" fontWeight="800">
              {terminalId}
            </Typography>
          </Typography>
        </View>
        <Typography
          role="heading"
          variant="l"
          fontWeight="800"
          color={status === PosTrxStatus.CREATED ? undefined : style.running.color}
          textStyle={style.text}
        >
          {t(`${status}.mainText`)}
        </Typography>
        {isBlocked ? (
          <Typography color={style.warning.color} textStyle={style.text}>
            {t('creationWarning.warningMessage')}
          </Typography>
        ) : (
          renderAmount()
        )}
        <AppImage source="modules.transactions.posTransactionStatus" resizeMode="contain" style={style.picture} />
        {status === PosTrxStatus.CREATED && (
          <View>
            <Typography textStyle={[style.text, style.instruction]}>{t('created.instruction')}</Typography>
            <Typography fontWeight="800" textStyle={[style.text, style.instruction]}>
              {t('created.instructionHighlight')}
            </Typography>
          </View>
        )}
        {isBlocked && (
          <View>
            <Typography variant="s" color={style.warning.color} textStyle={style.text}>
              {t('creationWarning.pendingWarningCopy')}
            </Typography>
            {renderAmount(style.warning.color)}
          </View>
        )}
        <View style={style.info}>
          <AppIcon name="pos" size={resPx(20)} color={style.infoText.color} />
          <Typography variant="s" textStyle={style.infoText}>
            <Typography variant="s" fontWeight="800" color={style.infoText.color}>
              {t(`${status}.infoMessageHighlight`)}
            </Typography>{' '}
            {t(`${status}.infoMessage`)}
          </Typography>
        </View>
      </ScrollView>
      <BottomActionsContainer>
        <FooterButtons
          status={status}
          isLoading={isWriting}
          onCancelPosTrxPress={cancel}
          onClosePress={returnToTab}
          onCreateNewSalePress={startNewSale}
        />
      </BottomActionsContainer>
      <CancelPosTransactionDrawer
        isVisible={isAskingToCancel}
        isLoading={isDeleting}
        onClose={() => setIsAskingToCancel(false)}
        onConfirmCallback={() => void deletePosTransaction(charge)}
      />
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1},
    content: {flexGrow: 1, alignItems: 'center', gap: spacing.s, padding: spacing.m},
    terminal: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
    badge: {padding: spacing.xxs, borderRadius: resPx(12), backgroundColor: colors.neutrals.gray_300},
    text: {textAlign: 'center'},
    running: {color: colors.secondary.secondary_400},
    amount: {color: colors.tertiary.tertiary_600},
    warning: {color: colors.semantic.warning.warning_500},
    picture: {width: resPx(240), height: resPx(240)},
    instruction: {color: colors.neutrals.gray_800},
    info: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      borderRadius: corners.m,
      backgroundColor: colors.semantic.info.info_100,
    },
    infoText: {flexShrink: 1, color: colors.semantic.info.info_700},
  });
