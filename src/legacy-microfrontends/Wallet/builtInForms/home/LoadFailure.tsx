import {Button} from '../../components/buttons/Button';
import {Content} from '../../components/foundations/Content';
import {EmptyStateView} from '../../components/states/EmptyStateView';

/** Stands in for a list that could not be loaded. */
export const LoadFailure = ({onRetry}: {onRetry: () => void}) => (
  <Content>
    <EmptyStateView
      type="ERROR"
      title="Error de carga"
      message="En este momento, no podemos cargar esta información. Revisa tu conexión e inténtalo de nuevo."
    >
      <Button full size="sm" margin={{top: 'm'}} onPress={onRetry}>
        Intentar de nuevo
      </Button>
    </EmptyStateView>
  </Content>
);
