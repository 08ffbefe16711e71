import {useNavigation, type NavigationState, type PartialState} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';

const BUTTONS: Record<string, string | undefined> = {Home: 'home', Balance: 'balance', Debts: 'debts'};

type State = NavigationState | PartialState<NavigationState>;

const getFocusedRoute = ({routes, index = routes.length - 1}: State) => routes[index]!;

/** Tells product analytics when somebody comes to the Home tab, and from which one. */
export function useChangeTabEvent() {
  const navigation = useNavigation();
  const lastTab = useRef('');

  useEffect(
    () =>
      navigation.addListener('state', ({data}) => {
        const {state: tabs} = getFocusedRoute(data.state);
        const tab = tabs ? getFocusedRoute(tabs).name : '';
        const button = BUTTONS[tab];
        const originPage = BUTTONS[lastTab.current];
        if (!button || button === originPage) return;

        if (button === 'home') {
          new EventBuilder()
            .name('navbar_tab_opened')
            .params({button, ...(originPage && {origin_page: originPage})})
            .operator('AmplitudeEvents')
            .addOperator()
            .build();
        }
        lastTab.current = tab;
      }),
    [navigation],
  );
}
