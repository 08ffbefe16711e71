/*
 * Shows the button that starts a new product, which needs both the permission and a connection.
 * Pressing it clears the working store shared with the product forms and then opens the creation
 * page.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useIsKeyboardShown} from '@/modules/core/design/keyboard/useIsKeyboardShown';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';

/** The way to a new product. It makes room while somebody types a search. */
export function Footer() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.ctas'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {isConnected} = useInternetConnection();
  const {isAllowedCreateProducts} = useCheckAllowedActions();
  const isKeyboardShown = useIsKeyboardShown();
  // Stands below the hooks, because React needs them called in the same order whether or not the
  // keyboard is up.
  if (isKeyboardShown) return null;

  const openNewProduct = () => {
    // Clears what an earlier form left, such as its price, before the new page reads the store.
    // Going through getState avoids subscribing the footer to a store it doesn't display.
    useNewVariantStore.getState().reset();
    navigation.navigate('CreateProductPage', {isMainFlow: true});
  };

  return (
    <BottomActionsContainer containerStyle={style.bar}>
      <PrimaryButton
        text={t('createProduct')}
        disabled={!isAllowedCreateProducts || !isConnected}
        testID="create-product-button"
        onPress={openNewProduct}
      />
    </BottomActionsContainer>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    // The tabs below keep clear of the screen's edge.
    bar: {paddingBottom: spacing.m, backgroundColor: colors.neutrals.gray_100},
  });
