import {TIMEOUT} from '@/modules/core/http/ApiConfig';
import {CommonsApiProvider} from '@/modules/core/http/CommonsApiProvider';
import type {RendererConfiguration} from './RendererConfiguration';
import type {ViewRequest} from './viewLanguage';

type Wanted = Pick<ViewRequest, 'view' | 'params' | 'userId' | 'storeId'>;

export async function requestView(
  wanted: Wanted,
  {consume, appVersion, platform}: Pick<RendererConfiguration<never>, 'consume' | 'appVersion' | 'platform'>,
) {
  const {timeZone: timezone} = Intl.DateTimeFormat().resolvedOptions();
  const request: ViewRequest = {...wanted, appVersion, platform, timezone};

  const {data} = await new CommonsApiProvider({timeout: TIMEOUT}, consume.headers).post(consume.url, request);
  return data;
}
