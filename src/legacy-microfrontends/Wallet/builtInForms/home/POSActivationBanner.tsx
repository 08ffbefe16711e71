/*
 * Draws the invitation to get a terminal, with one button that hands control to the caller and one
 * that opens support for the store's country. It keeps no state, so what follows the first button
 * is up to `onActivatePress`.
 */
import {resPx} from 'native-ui-kit';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Button} from '../../components/buttons/Button';
import {EmptyStateView} from '../../components/states/EmptyStateView';
import {emptyPOS} from '../../illustrations';
import {supportCTA} from '../../utils/support';

/** Stands in the place of the money of a store without a card terminal. */
export function POSActivationBanner({onActivatePress}: {onActivatePress: () => void}) {
  // Taken from the app's core context and not from the wallet's own `GlobalContext`, which has the
  // same hook name; the support button needs `country.support` from it.
  const {country} = useGlobalContext();

  return (
    <EmptyStateView
      justify="center"
      source={emptyPOS}
      imgProps={{width: resPx(100), height: resPx(100)}}
      title="Adquiere tu datáfono de Tallimo"
      message="Aumenta y digitaliza tus ventas, genera más ingresos y recibe el dinero en tu cuenta de forma segura y práctica"
    >
      <Button full margin={{top: 'm'}} onPress={onActivatePress}>
        Quiero mi datáfono
      </Button>
      <Button full hierarchy="secondary" margin={{top: 'xs'}} onPress={() => void supportCTA(country.support)}>
        Hablar con un asesor
      </Button>
    </EmptyStateView>
  );
}
