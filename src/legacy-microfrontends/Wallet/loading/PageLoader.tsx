import {Loader} from 'native-ui-kit';
import {Content} from '../components/foundations/Content';
import {colors} from '../components/foundations/tokens';

/** A spinner in the middle of a page. */
export function PageLoader() {
  return (
    <Content align="center" justify="center">
      <Loader size="xl" color={colors.primary[500]} />
    </Content>
  );
}
