import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {LateText} from './LateText';

/** Tells those who can't see it that something still loads, once it takes a while. */
export const SpokenLoading = () => <LateText delay={1000}>{getSpokenLabel('loading')}</LateText>;
