/*
 * Guesses a country on mount and again when the look-up by IP brings a result, because the effect
 * depends on countryByIp. Once the returned setCountry has been called, later guesses are dropped.
 */
import {useEffect, useRef, useState} from 'react';
import type {Country} from '@/modules/core/tables/countries';
import {startProductAnalytics} from '@/modules/core/analytics/startProductAnalytics';
import {inAppMessaging} from '@/platform/inAppMessaging';
import {findStartCountry} from './findStartCountry';
import {useGetCountryByIp} from './useGetCountryByIp';

/** The country to begin with: a guess, until the user or the session sets one. */
export function useStartCountry() {
  const [country, setCountry] = useState<Partial<Country>>({});
  // A ref, so that a guess still pending sees the choice at once, without a new render.
  const isSet = useRef(false);
  const {data: countryByIp} = useGetCountryByIp();

  useEffect(() => {
    // Keeps a slower, earlier guess from overwriting a later one.
    let isLatest = true;
    startProductAnalytics();

    findStartCountry(countryByIp).then((guess) => {
      if (isLatest && !isSet.current) setCountry(guess);
    });
    inAppMessaging.setSuppressed(true);

    return () => {
      isLatest = false;
    };
  }, [countryByIp]);

  return {
    country,
    setCountry(chosen: Partial<Country>) {
      isSet.current = true;
      setCountry(chosen);
    },
  };
}
