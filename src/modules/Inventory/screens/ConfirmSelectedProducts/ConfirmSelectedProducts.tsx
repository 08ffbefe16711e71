import {TopAlert, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {TransactionConfirmButton} from '@/modules/Cart/TransactionConfirmButton';
import {useProductCalculations} from '@/modules/Cart/useProductCalculations';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {KeyboardAwareScrollView} from '@/modules/core/design/keyboard/KeyboardAwareScrollView';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {SelectedProductCard} from './SelectedProductCard';
import {useSelectedLines} from './useSelectedLines';

/** Where the user sets how many of each product there are and at what price or cost. */
export function ConfirmSelectedProducts({navigation, route}: ScreenProps<'ConfirmSelectedProducts'>) {
  const {isSale = false, saleStatus, isEdit} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.confirmSelectedProducts'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {lineCount, totalSale, totalCost} = useProductCalculations();
  const lines = useSelectedLines({isSale});

  const chooseAgain = useEffectEvent(() => navigation.isFocused() && navigation.goBack());
  useEffect(() => {
    if (lineCount === 0) chooseAgain();
  }, [lineCount]);

  const confirm = () => {
    // A second press must not close more pages.
    if (!navigation.isFocused()) return;
    programmaticNavigation.run(() => navigation.pop(2));
    if (isSale && !isEdit) navigation.navigate('CreateSale', {withProducts: true, saleStatus}, {pop: true});
  };

  return (
    <View style={style.page}>
      <KeyboardAwareScrollView contentContainerStyle={style.lines}>
        {!(isSale && isRestaurant) && (
          <TopAlert type="info" withBorder text={t(isSale ? 'saleDescription' : 'description')} />
        )}
        {lines.map((line) => (
          <SelectedProductCard key={line.key} line={line} isSale={isSale} />
        ))}
      </KeyboardAwareScrollView>
      <BottomActionsContainer>
        <TransactionConfirmButton
          label={t('confirm')}
          quantity={lineCount}
          amount={isSale ? totalSale : totalCost}
          onPress={confirm}
        />
      </BottomActionsContainer>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    lines: {gap: spacing.m, padding: spacing.m},
  });
