import {Link} from 'native-ui-kit';
import {useMilestones} from './useMilestones';

/** Stands in the top bar of the step. */
export function SkipMilestones() {
  const {handleSkipMilestones} = useMilestones();
  return <Link label="Omitir" type="underline" size="m" fontWeight="700" onPress={handleSkipMilestones} />;
}
