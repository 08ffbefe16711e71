import {getENV} from '@/modules/core/config/env';
import {Auth} from '@/modules/core/session/Auth';
import {actions, type Shared} from './actions';
import {components} from './components';
import {createNativeRenderer} from './createNativeRenderer';
import {lateActions} from './lateActions';

/** Draws the views of the back end, and holds what their actions work on. */
export const {SharedContext, Consumer} = createNativeRenderer<Shared>({
  actions,
  lateActions,
  components,
  appVersion: '0.0.1',
  consume: {
    get url() {
      return `${getENV().API_ORCHESTRATOR}/wallet-rewards-sdui`;
    },
    headers: async () => ({
      Authorization: `Bearer ${await Auth.getToken()}`,
      'X-API-Key': getENV().API_SECRET_KEY,
    }),
  },
});
