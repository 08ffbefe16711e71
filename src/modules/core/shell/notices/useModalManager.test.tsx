/*
 * Renders useModalManager inside the app for different people and checks whether the current route
 * becomes legalNotification. Each case sets the first-time flags, the country and the guided
 * set-up flag.
 */
import {act, waitFor} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import type {FirstTimes} from '@/modules/core/session/Session';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {answerWith, currentRoute, openShop, renderHookInApp} from '@/testing/renderInApp';
import {useModalManager} from './useModalManager';

const toured = {home_walkthrough_showed: true};

interface Case {
  who: string;
  isAsked?: boolean;
  country?: COUNTRIES;
  isGuided?: boolean;
  /** What the back end knows; nothing when it doesn't answer. */
  seen?: FirstTimes;
}

it.each<Case>([
  {who: 'knows the app', seen: toured, isAsked: true},
  {who: 'has agreed', seen: {...toured, legalModalNotifications: true}},
  {who: 'is new to the app', seen: {}},
  {who: 'was asked in the guided set-up', seen: toured, isGuided: true},
  {who: 'lives elsewhere', seen: toured, country: COUNTRIES.BRASIL},
  {who: 'may have agreed'},
])('asks about notifications whoever $who: $isAsked', async (person) => {
  const {isAsked = false, country: countryId, isGuided = false, seen} = person;
  const shop = await openShop({countryId});
  // Without seen the back end answers with status 400. The session still holds toured, which lacks
  // the consent flag, yet nobody is asked: the hook needs the latest flags, not the session's
  // copy.
  answerWith({'POST /core/user/props/firstTimes': [seen ? {data: seen} : {status: 400}]});

  renderHookInApp(useModalManager, {shop, session: {firstTimes: seen ?? toured}, flags: {new_onboarding: isGuided}});
  await act(async () => {});
  // Most cases expect nothing to happen, so the check must wait until no query is running; earlier
  // it would pass for the wrong reason.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(currentRoute()?.name === 'legalNotification').toBe(isAsked);
});
