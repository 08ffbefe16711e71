import {useState, type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {TabView} from '@/modules/core/design/tabs/TabView';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {VariantsPage} from './VariantsPage/VariantsPage';

/** The tabs of a product, by the names that the route's `activeTab` has for them. */
export const CreateProductTabs = {generalInfo: '0', addVariants: '1'} as const;
export type CreateProductTabs = (typeof CreateProductTabs)[keyof typeof CreateProductTabs];

interface ProductTabsProps {
  /** The form of the product, which stands alone in a restaurant. */
  generalInfoComponent: ReactNode;
  variantsComponent?: ReactNode;
  /** Shown first. */
  activeTab?: CreateProductTabs;
  /** Gets the place of the tab that was chosen. */
  onTabChange?: (index: number) => void;
  /** False for a product that can have none. */
  showVariants?: boolean;
  hasVariants: boolean;
  /** Lies over the tabs. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A product's general data and its variants side by side. */
export function ProductTabs({
  generalInfoComponent,
  variantsComponent = <VariantsPage />,
  activeTab = CreateProductTabs.generalInfo,
  onTabChange,
  showVariants = true,
  hasVariants,
  children,
  containerStyle,
}: ProductTabsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppVariantsFeature);
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const [index, setIndex] = useState(Number(activeTab));

  if (!showVariants || !clientStateOn || isRestaurant) return generalInfoComponent;

  const changeTab = (chosen: number) => {
    setIndex(chosen);
    onTabChange?.(chosen);
  };

  return (
    <View style={[styles.container, containerStyle]}>
      <TabView
        index={index}
        onIndexChange={changeTab}
        routes={[
          {key: CreateProductTabs.generalInfo, title: t('generalInfo')},
          {key: CreateProductTabs.addVariants, title: t(hasVariants ? 'variants.title' : 'addVariants')},
        ]}
        renderScene={({route}) =>
          route.key === CreateProductTabs.generalInfo ? generalInfoComponent : variantsComponent
        }
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({container: {flex: 1}});
