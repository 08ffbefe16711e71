import {createContext, useContext, type ReactNode} from 'react';
import {featureRoutes} from '@/modules/core/shell/routes/featureRoutes';
import {DatePicker} from '@/modules/Movements/components/DatePicker';

/** The route on which a test's own element or hook stands. */
export const TESTED_ELEMENT = 'TestedElement';

const TestedElement = createContext<ReactNode>(null);

function Place() {
  return useContext(TestedElement);
}

featureRoutes.push({[TESTED_ELEMENT]: {component: Place, options: {headerShown: false}}} as never);

// It reads the routes when it loads.
const {MainNavigator} = jest.requireActual<typeof import('@/modules/core/shell/MainNavigator')>(
  '@/modules/core/shell/MainNavigator',
);

/** What the app draws for somebody with a store. */
export function MainStack({children}: {children?: ReactNode}) {
  return (
    <>
      <TestedElement value={children}>
        <MainNavigator />
      </TestedElement>
      <DatePicker />
    </>
  );
}
