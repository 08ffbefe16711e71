import {useStartingSession} from '@/modules/core/session/SessionContext';
import {getAllowedActions} from './permissions';

/** What the user may do in the store, by the permissions that the owner granted. */
export const useCheckAllowedActions = () => getAllowedActions(useStartingSession().permissions);
