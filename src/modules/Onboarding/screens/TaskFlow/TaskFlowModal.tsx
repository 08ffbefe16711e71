import {PrimaryButton, resPx} from 'native-ui-kit';
import {Card, Drawer, DrawerHeaderVariant} from 'native-ui-kit/v3';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {EventNames} from '@/modules/core/tables/eventNames';
import {ModalType, useModalPriorityStore} from '@/modules/HomeV2/hooks/useModalPriorityStore';

const reportChoice = (action: 'create_product' | 'create_sale' | 'close_banner') =>
  createAnalyticsEvent({eventName: EventNames.onboardingDrawerTaskSelected, params: {action}});

/** Greets a new owner and offers the first two tasks. */
export function TaskFlowModal({navigation}: ScreenProps<'TaskFlowModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.taskFlowModal'});
  const isMyTurn = useModalPriorityStore((state) => state.activeModal === ModalType.TASK_FLOW);
  const setActiveModalShown = useModalPriorityStore((state) => state.setActiveModalShown);

  useEffect(() => {
    createAnalyticsEvent({eventName: EventNames.onboardingDrawerTasksDisplayed});
    setActiveModalShown();
  }, [setActiveModalShown]);

  useEffect(() => {
    if (!isMyTurn) navigation.navigate('Home');
  }, [isMyTurn, navigation]);

  const createProduct = () => {
    reportChoice('create_product');
    navigation.replace('CreateProductDrawer');
  };
  const createSale = () => {
    reportChoice('create_sale');
    navigation.replace('NewSaleBottomSheet', {featureOnboardingOrigin: 'widget'});
  };
  const close = () => {
    reportChoice('close_banner');
    navigation.navigate('Home');
  };

  return (
    <Drawer onClose={close}>
      <Drawer.Header variant={DrawerHeaderVariant.Illustration} title={t('title')} subtitle={t('subtitle')}>
        <AppImage source="core.checkList" width={resPx(76)} height={resPx(76)} />
      </Drawer.Header>
      <Drawer.Body>
        <TaskCard
          label={t('createProduct')}
          image="modules.inventory.productVariant"
          onPress={createProduct}
          testID="create-product-card"
        />
        <TaskCard label={t('createSale')} image="core.sale" onPress={createSale} testID="create-sale-card" />
      </Drawer.Body>
      <Drawer.Actions>
        <PrimaryButton text={t('skip')} colorScheme="SECONDARY" onPress={close} />
      </Drawer.Actions>
    </Drawer>
  );
}

interface TaskCardProps {
  label: string;
  image: ImageKey;
  onPress: () => void;
  testID: string;
}

const TaskCard = ({label, image, ...pressProps}: TaskCardProps) => (
  <Card {...pressProps}>
    <Card.ContentHorizontal
      label={label}
      showArrow
      asset={<AppImage source={image} width={resPx(40)} height={resPx(40)} />}
    />
  </Card>
);
