import {PrimaryButton, resPx, Typography} from 'native-ui-kit';
import {Drawer, DrawerHeaderVariant} from 'native-ui-kit/v3';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {AppImage} from '@/modules/core/design/images/AppImage';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {EventNames} from '@/modules/core/tables/eventNames';
import {ProductInventoryUpdateCard} from '@/modules/Onboarding/components/ProductInventoryUpdateCard/ProductInventoryUpdateCard';
import {useFeatureOnboardingCompletedDrawer} from './useFeatureOnboardingCompletedDrawer';

/** Congratulates an owner on the last of the first tasks. */
export function FeatureOnboardingCompletedDrawer({route}: ScreenProps<'FeatureOnboardingCompletedDrawer'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'welcome.featureOnboardingCompletedDrawer'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {taskType, metadata: {withProducts, ...product} = {}} = route.params;
  const {handleGoToInventory, handleDoItLater} = useFeatureOnboardingCompletedDrawer(taskType);

  useEffect(() => {
    createAnalyticsEvent({eventName: EventNames.suggestedTaskFinalTaskCompleted, params: {final_task: taskType}});
  }, [taskType]);

  return (
    <Drawer onClose={handleDoItLater}>
      <Drawer.Header variant={DrawerHeaderVariant.Illustration} title={t('title')} subtitle={t('subtitle')}>
        <AppImage source="core.partyPopper" resizeMode="contain" width={resPx(72)} height={resPx(72)} />
      </Drawer.Header>
      {taskType === 'create_sale' && withProducts && (
        <Drawer.Body>
          <ProductInventoryUpdateCard {...product} showQuantity={!isRestaurant} />
          <Typography textStyle={styles.text}>{t('subtitle')}</Typography>
        </Drawer.Body>
      )}
      <Drawer.Actions>
        <PrimaryButton text={t('goToInventory')} onPress={handleGoToInventory} />
        <PrimaryButton text={t('doLater')} colorScheme="SECONDARY" onPress={handleDoItLater} />
      </Drawer.Actions>
    </Drawer>
  );
}

const styles = StyleSheet.create({text: {textAlign: 'center'}});
