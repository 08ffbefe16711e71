import {ApiOrchestratorProvider} from './apiProviders';
import {reportError} from './reportError';

interface Game {
  enabled?: boolean;
}

export async function getGames(categoryId: number) {
  try {
    const orchestrator = ApiOrchestratorProvider.getInstance();
    const {data} = await orchestrator.get<{games?: Game[]} | null>('wallet-gamification/games', {params: {categoryId}});
    return data?.games?.filter(({enabled}) => enabled) ?? [];
  } catch (error) {
    reportError(error);
    return null;
  }
}
