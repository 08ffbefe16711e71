import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSaleNavigation} from '@/modules/Movements/hooks/useSaleNavigation';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {NewSaleCard} from './NewSaleCard';

/** Asks what kind of sale to record. */
export function NewSaleBottomSheet({navigation, route}: ScreenProps<'NewSaleBottomSheet'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.core.cardsDrawer'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {navigateToFreeSale, navigateToSaleOfProducts} = useSaleNavigation();
  const {trackSuggestedTaskSaleNavigation, trackSuggestedTaskSaleTypeSelection} = useFeatureOnboarding();
  const {origin = 'Home', redirectClosePath = 'Home'} = route.params ?? {};

  const reportOpening = useEffectEvent(() => trackSuggestedTaskSaleNavigation('bottom_sheet'));
  useEffect(() => reportOpening(), []);

  const start = (withProducts: boolean) => {
    transactionStore.getState().resetState();
    trackSuggestedTaskSaleTypeSelection({withProducts});
    if (withProducts) navigateToSaleOfProducts(origin);
    else navigateToFreeSale(origin);
  };

  return (
    <ModalBottomSheet
      title={t('label')}
      subTitle={t('subtitle')}
      onClose={() => navigation.navigate(redirectClosePath)}
      containerStyle={style.sheet}
      modalScrollContentStyle={style.cards}
    >
      <NewSaleCard
        title={t('productsSale.title')}
        description={t('productsSale.description')}
        image={require('@/modules/core/design/images/pictures/basket.png')}
        imageColor={style.products.color}
        onPress={() => start(true)}
        testID="sale-with-products-card"
      />
      <NewSaleCard
        title={t('regularSale.title')}
        description={
          <>
            {t('regularSale.descriptionRegularOne')}
            <Typography variant="xs" fontWeight="800">
              {t('regularSale.descriptionBold')}
            </Typography>
            {t('regularSale.descriptionRegularTwo')}
          </>
        }
        image={require('@/modules/core/design/images/pictures/cash.png')}
        imageColor={style.money.color}
        onPress={() => start(false)}
        testID="free-sale-card"
      />
    </ModalBottomSheet>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    sheet: {backgroundColor: colors.neutrals.gray_100},
    cards: {gap: spacing.s},
    products: {color: colors.primary.primary_100},
    money: {color: colors.semantic.info.info_100},
  });
