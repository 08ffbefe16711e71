import {renderHook} from '@testing-library/react-native';
import '@/modules/core/config/initConfig';
import {lateFlags, loadFlags} from '@/testing/lateFlags';
import {useEverySplitFeature, useSomeSplitFeature, useSplitFeature} from './splitFeatures';
import {useSplitIOV3} from './useSplitIOV3';

jest.mock('@/modules/core/country/GlobalContext', () => ({useGlobalContext: () => ({country: {id: 1}})}));
jest.mock('@/platform/featureFlags', () => jest.requireActual('@/testing/lateFlags'));

it.each([
  {text: null, config: {}},
  {text: '{"limit": 3}', config: {limit: 3}},
  {text: 'limit 3', config: null},
])('reads the configuration $text', ({text, config}) => {
  lateFlags.config = text;
  const {result} = renderHook(() => useSplitIOV3({treatmentName: 'wallet'}));
  expect(result.current).toEqual({clientStateOn: false, loading: false, config});
});

it('names the variant of a flag, and asks whether some or all of several are on', () => {
  lateFlags.treatments = {colour: 'blue', reports: 'on', tips: 'off'};
  const {result} = renderHook(() => [
    useSplitFeature('colour'),
    useSplitFeature('unknown'),
    useSomeSplitFeature(['reports', 'tips']),
    useEverySplitFeature(['reports', 'tips']),
  ]);
  expect(result.current).toEqual([undefined, undefined, false, false]);

  loadFlags();
  expect(result.current).toEqual(['blue', undefined, true, false]);
});
