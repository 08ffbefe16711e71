/*
 * Sends failures of the attribution code to the crash reporter, tagged with their module and
 * platform.
 */
import {MEDIUM_CRITICAL_MODULES} from '@/modules/core/reporting/modules';
import {crashReporter} from '@/platform/crashReporter';
import {device} from '@/platform/device';
import type {AttributionData} from './types';

interface ErrorContext extends Partial<AttributionData> {
  operation: string;
  userId?: string;
}

export const AttributionLogger = {
  // The user id becomes the report's user; the operation and any link data go into `extra`.
  logError(error: unknown, {userId, ...extra}: ErrorContext) {
    crashReporter.captureException(error, {
      tags: {module: MEDIUM_CRITICAL_MODULES.ATTRIBUTION, platform: device.platformName},
      user: userId ? {id: userId} : undefined,
      extra,
    });
  },
};
