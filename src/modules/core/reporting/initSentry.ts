import {getENV} from '@/modules/core/config/env';
import {crashReporter} from '@/platform/crashReporter';
import {device} from '@/platform/device';
import {updates} from '@/platform/updates';
import {isCriticalModule, isMediumCriticalModule} from './modules';

/** Names the running update; the script that came with the package keeps the service's own name. */
async function getSentryRelease() {
  // Reports matter more than their release name.
  const update = await updates.getRunningUpdate().catch(() => null);
  return update ? `${device.bundleId}@${device.appVersion}+codepush:${update.label}` : undefined;
}

/** Samples the reports by the module they come from. */
export function shouldSend({tags}: {tags: Record<string, unknown>}) {
  if (isCriticalModule(tags.module)) return true;
  if (isMediumCriticalModule(tags.module) && Math.random() < 0.1) return true;
  return Math.random() < 0.02;
}

export async function initSentry() {
  const {SENTRY_DSN, ENVIRONMENT} = getENV();

  await crashReporter.start({
    dsn: SENTRY_DSN,
    environment: ENVIRONMENT,
    release: await getSentryRelease(),
    errorSampleRate: 1,
    traceSampleRate: 0.02,
    shouldSend,
  });
}
