import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {LateText} from './LateText';

interface SpokenMatchesProps {
  search?: string;
  /** Absent until the search is over. */
  count?: number;
  /** The count is that of the pages so far. */
  hasMore?: boolean;
}

/** Tells those who can't see the list how much of it a search has left. */
export function SpokenMatches({search, count, hasMore = false}: SpokenMatchesProps) {
  if (!search || count === undefined) return null;

  return (
    <LateText key={search} delay={500}>
      {`${getSpokenLabel('matches')}: ${count}${hasMore ? '+' : ''}`}
    </LateText>
  );
}
