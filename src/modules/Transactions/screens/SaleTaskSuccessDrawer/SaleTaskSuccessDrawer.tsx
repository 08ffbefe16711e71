/*
 * Shows a success message after the first sale and works out which task to suggest next from the
 * tasks done and the kind of sale. The user can go straight to that task or put it off. If no task
 * is left, the drawer has no buttons and only congratulates.
 */
import {PrimaryButton, resPx, Typography} from 'native-ui-kit';
import {Drawer, DrawerHeaderVariant} from 'native-ui-kit/v3';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {AppImage} from '@/modules/core/design/images/AppImage';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {EventNames} from '@/modules/core/tables/eventNames';
import {ProductInventoryUpdateCard} from '@/modules/Onboarding/components/ProductInventoryUpdateCard/ProductInventoryUpdateCard';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';

/** Congratulates a new owner on the first sale and leads to the next task. */
export function SaleTaskSuccessDrawer({navigation, route}: ScreenProps<'CreateSaleSuccessDrawer'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.saleTaskSuccessDrawer'});
  // For restaurants the subtitle and the quantity on the product card are left out.
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {isTaskCompleted, setAuxiliaryTooltip} = useFeatureOnboarding();
  // The parameters other than withProducts describe the product and are passed to its card as
  // props.
  const {withProducts = false, ...product} = route.params ?? {};
  const nextTask = findNextTask({isExpenseCreated: isTaskCompleted('create_expense'), withProducts});
  // Also false when there is no next task, which does no harm because the texts and buttons that
  // depend on it are rendered only if there is one.
  const isExpense = nextTask === 'create_expense';

  const goOn = () => {
    // The drawer closes before the next screen opens, so that going back from there doesn't return
    // to it.
    navigation.goBack();
    // Only a button that needs a next task leads here, so the event carries a real task name and
    // not "undefined".
    createAnalyticsEvent({eventName: EventNames.suggestedTaskFlowContinue, params: {next_task: String(nextTask)}});
    navigation.navigate(isExpense ? 'TransactionNewExpense' : 'CreateProductDrawer');
  };
  const doItLater = () => {
    navigation.goBack();
    // Names the sale task just finished, not the one being put off.
    setAuxiliaryTooltip('create_sale', true);
  };

  return (
    <Drawer onClose={navigation.goBack}>
      <Drawer.Header
        variant={DrawerHeaderVariant.Illustration}
        title={t('title')}
        subtitle={withProducts && !isRestaurant ? t('subtitle') : undefined}
      >
        <AppImage source="modules.transactions.successCheck" resizeMode="contain" style={styles.image} />
      </Drawer.Header>
      <Drawer.Body>
        {withProducts && <ProductInventoryUpdateCard {...product} showQuantity={!isRestaurant} />}
        {nextTask && (
          <Typography textStyle={styles.text}>{t(isExpense ? 'createExpenseText' : 'createProductText')}</Typography>
        )}
      </Drawer.Body>
      {nextTask && (
        <Drawer.Actions>
          <PrimaryButton
            text={t(isExpense ? 'createExpenseButton' : 'createProductButton')}
            onPress={goOn}
            testID={isExpense ? 'create-expense-drawer-button' : 'create-product-drawer-button'}
          />
          <PrimaryButton
            colorScheme="SECONDARY"
            text={t('doItLaterButton')}
            onPress={doItLater}
            testID="do-it-later-drawer-button"
          />
        </Drawer.Actions>
      )}
    </Drawer>
  );
}

/**
 * The expense comes first, whatever was sold. Once an expense exists, a sale without products
 * suggests creating a product, and a sale with products leaves nothing to suggest.
 */
function findNextTask({isExpenseCreated, withProducts}: {isExpenseCreated: boolean; withProducts: boolean}) {
  if (!isExpenseCreated) return 'create_expense';
  return withProducts ? undefined : 'create_product';
}

const styles = StyleSheet.create({
  image: {width: resPx(100), height: resPx(100)},
  text: {textAlign: 'center'},
});
