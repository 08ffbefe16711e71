import {Button} from '../../components/buttons/Button';
import {Box} from '../../components/foundations/Box';
import {ErrorHandlerView} from '../../components/states/ErrorHandlerView';
import {ROUTES} from '../../routes';

export const HistoryError = ({onRetry}: {onRetry: () => void}) => (
  <Box expand padding="l m">
    <ErrorHandlerView errorType="ERROR" sourceScreen={ROUTES.CONSIGMENT_HISTORY} />
    <Button full hierarchy="secondary" onPress={onRetry}>
      Intentar de nuevo
    </Button>
  </Box>
);
