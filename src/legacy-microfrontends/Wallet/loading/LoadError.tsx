import {Box} from '../components/foundations/Box';
import {Button} from '../components/buttons/Button';
import {Content} from '../components/foundations/Content';
import {ErrorHandler} from '../components/states/ErrorHandler';
import {HelpButton} from '../components/support/HelpButton';

interface LoadErrorProps {
  /** The route whose data couldn't be had. */
  sourceScreen: string;
  onRetry: () => void;
  withHelp?: boolean;
}

export function LoadError({sourceScreen, onRetry, withHelp = false}: LoadErrorProps) {
  return (
    <Content lined padding="xl m">
      <ErrorHandler errorType="TIME_OUT" sourceScreen={sourceScreen} />
      <Box padding="m 0">
        <Button full hierarchy="secondary" onPress={onRetry}>
          Intentar de nuevo
        </Button>
      </Box>
      {withHelp && <HelpButton />}
    </Content>
  );
}
