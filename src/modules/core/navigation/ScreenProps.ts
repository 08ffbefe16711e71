import type {NavigationProp} from '@react-navigation/native';
import type {StackScreenProps} from '@react-navigation/stack';

// The shell fills this list from the route tables of the features, so that none of them has to import it.
export type Screens = Pick<ReactNavigation.RootParamList, keyof ReactNavigation.RootParamList>;

/** What a screen of the main stack is given: `({route}: ScreenProps<'EditSale'>)`. */
export type ScreenProps<Name extends keyof Screens> = StackScreenProps<Screens, Name>;

export type AppNavigation = NavigationProp<Screens>;
