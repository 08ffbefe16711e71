import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Reload, Whatsapp} from '../../components/icons/Interface';
import {supportCTA} from '../../utils/support';
import {ResultAction} from './ResultAction';

/** The ways on from money that could not be moved. */
export function FailureActions({onRetry}: {onRetry: () => void}) {
  const {country} = useGlobalContext();

  return (
    <>
      <ResultAction outcome="danger" ghost Icon={Whatsapp} onPress={() => void supportCTA(country.support)}>
        Contacta a soporte
      </ResultAction>
      <ResultAction outcome="danger" Icon={Reload} onPress={onRetry}>
        Volver a intentar
      </ResultAction>
    </>
  );
}
