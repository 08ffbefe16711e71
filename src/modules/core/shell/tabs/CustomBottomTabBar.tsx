import {BottomTabBar, type BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {AuxiliaryTooltipWrapper} from '@/modules/Onboarding/components/AuxiliaryTooltipWrapper';
import {appAnalytics} from '@/platform/appAnalytics';

/** The tab that is open. */
function getCurrentRoute({state}: Pick<BottomTabBarProps, 'state'>) {
  const {name = 'untitled', params} = state.routes[state.index] ?? {};
  return {name, params};
}

export function CustomBottomTabBar(props: BottomTabBarProps) {
  const {t} = useTranslation();
  const {state, descriptors} = props;
  const {name} = getCurrentRoute(props);

  useEffect(() => appAnalytics.logScreenView({name, className: name}), [name]);

  return (
    // The colour of the page shows beside the round corners.
    <View style={descriptors[state.routes[state.index]!.key]!.options.sceneStyle}>
      <AuxiliaryTooltipWrapper taskType="create_product" text={t('inventory.auxiliaryTooltips.createProduct')}>
        <BottomTabBar {...props} />
      </AuxiliaryTooltipWrapper>
    </View>
  );
}
