import {wait} from '../utils/wait';

export interface MockOptions {
  /** The answer, or what makes it. */
  mock?: unknown;
  mockGenerationDelay?: number;
}

export async function generateMockData({mock, mockGenerationDelay = 2000}: MockOptions): Promise<unknown> {
  await wait(mockGenerationDelay);
  return typeof mock === 'function' ? mock() : mock;
}
