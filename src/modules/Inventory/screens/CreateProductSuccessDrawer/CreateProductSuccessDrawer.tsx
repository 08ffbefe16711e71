import {PrimaryButton, resPx} from 'native-ui-kit';
import {Drawer, DrawerHeaderVariant} from 'native-ui-kit/v3';
import {useTranslation} from 'react-i18next';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {AppImage} from '@/modules/core/design/images/AppImage';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {TaskType} from '@/modules/Onboarding/types';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

/** Congratulates a new owner on the first product and offers to sell it. */
export function CreateProductSuccessDrawer({navigation}: ScreenProps<'CreateProductSuccessDrawer'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProductSuccessDrawer'});
  const {isAdvancedProductCreation, setAdvancedProductCreation, setAuxiliaryTooltip} = useFeatureOnboarding();
  const goHome = () => navigation.navigate('Home');

  const createSale = () => {
    goHome();
    createAnalyticsEvent({
      eventName: EventNames.suggestedTaskFlowContinue,
      params: {next_task: TaskType.CREATE_SALE},
    });
    transactionStore.getState().resetState();
    navigation.navigate('SelectProduct', {saleStatus: TransactionStatus.PAID, isSale: true});
  };

  const doItLater = () => {
    if (isAdvancedProductCreation) {
      navigation.navigate('Inventory');
      setAdvancedProductCreation(false);
    } else {
      goHome();
      setAuxiliaryTooltip(TaskType.CREATE_PRODUCT, true);
    }
  };

  return (
    <Drawer onClose={goHome}>
      <Drawer.Header variant={DrawerHeaderVariant.Illustration} title={t('title')} subtitle={t('subtitle')}>
        <AppImage source="core.successCheck" resizeMode="contain" width={resPx(80)} height={resPx(80)} />
      </Drawer.Header>
      <Drawer.Actions>
        <PrimaryButton text={t('confirmButton')} testID="save-product-drawer-button" onPress={createSale} />
        <PrimaryButton text={t('cancelButton')} colorScheme="SECONDARY" onPress={doItLater} />
      </Drawer.Actions>
    </Drawer>
  );
}
