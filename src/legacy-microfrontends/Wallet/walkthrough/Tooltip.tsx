import {Box} from '../components/foundations/Box';
import {Text} from '../components/foundations/Text';
import {corners} from '../components/foundations/tokens';
import {useWalkthrough} from './WalkthroughContext';

/** What the current step says. */
export function Tooltip() {
  const {currentStep} = useWalkthrough();

  return (
    <Box background="semantic.info.500" padding={{bottom: 'sm'}} style={{borderRadius: corners.m}}>
      <Text.Sm bold wrap align="center" color="neutrals.white">
        {currentStep?.text}
      </Text.Sm>
    </Box>
  );
}
