/*
 * Runs the task handler in the app's test harness and checks where the user ends up, which hint
 * shows and what is stored. The cases fall into three groups: a task with others still open, the
 * last task, and users to whom no tasks are offered. Each starts from `open`, which makes the
 * shop's user a newcomer and marks the tasks that are already done.
 */
import {act} from '@testing-library/react-native';
import {ROLE} from '@/modules/core/tables/roles';
import {currentRoute, currentSession, openShop, renderHookInApp, sentTo} from '@/testing/renderInApp';
import type {TaskType} from '@/modules/Onboarding/types';
import {useFeatureOnboarding} from './useFeatureOnboarding';
import {useFeatureOnboardingStore} from './useFeatureOnboardingStore';
import {useFeatureOnboardingTaskHandler} from './useFeatureOnboardingTaskHandler';

const SALE = {totalAmount: 900, withProducts: false};

/**
 * These actions can be taken out once, since they work on the store's present state.
 */
const {setNewOnboardingUser, markTaskAsCompleted} = useFeatureOnboardingStore.getState();

/**
 * Both hooks run in one component, so the checklist shows what the handler has changed.
 */
const useChecklist = () => ({...useFeatureOnboarding(), ...useFeatureOnboardingTaskHandler()});

type Options = NonNullable<Parameters<typeof renderHookInApp>[1]>;

async function open({done = [], ...options}: Options & {done?: TaskType[]}) {
  const shop = await openShop();
  // The stored default is false, and without this flag no tasks would be offered, whatever the
  // other options say.
  setNewOnboardingUser(shop.userId, true);
  // Marked straight in the store, so no drawer opens and no hint is set before the test.
  done.forEach((task) => markTaskAsCompleted(shop.userId, task));
  return renderHookInApp(useChecklist, {shop, ...options}).result;
}

const shownHints = () =>
  Object.entries(useFeatureOnboardingStore.getState().auxiliaryTooltips).flatMap(([task, isShown]) =>
    isShown ? task : [],
  );

/**
 * An expense has no drawer of its own. A product opens one only while the sale is undone, because
 * that drawer offers the sale; a sale opens its drawer whether or not the product is done.
 */
const tasks: {done: TaskType[]; taskType: TaskType; opens?: string}[] = [
  {done: [], taskType: 'create_product', opens: 'CreateProductSuccessDrawer'},
  {done: [], taskType: 'create_sale', opens: 'CreateSaleSuccessDrawer'},
  {done: [], taskType: 'create_expense'},
  {done: ['create_sale'], taskType: 'create_product'},
  {done: ['create_product'], taskType: 'create_sale', opens: 'CreateSaleSuccessDrawer'},
];

it.each(tasks)('opens $opens after $taskType when $done is done', async ({done, taskType, opens}) => {
  const checklist = await open({done});
  // Kept for the cases without `opens`, in which the user must stay on this route.
  const start = currentRoute()?.name;
  const onClose = jest.fn();
  await act(() => checklist.current.handleTaskCompletion({taskType, metadata: SALE, onClose}));

  expect(onClose).toHaveBeenCalledTimes(1);
  expect(currentRoute()?.name).toBe(opens ?? start);
  // Only the hint of the task just done may show, not those of tasks done before.
  expect(shownHints()).toEqual([taskType]);
  expect(checklist.current.completedTasksCount).toBe(done.length + 1);
});

it('ends for good with the last task', async () => {
  // Two of the three tasks are done, so the sale is the last.
  const checklist = await open({done: ['create_product', 'create_expense']});
  expect(checklist.current.isTaskCompleted('create_sale')).toBe(false);
  await act(() => checklist.current.handleTaskCompletion({taskType: 'create_sale', metadata: SALE}));

  expect(currentRoute()).toMatchObject({
    name: 'FeatureOnboardingCompletedDrawer',
    params: {taskType: 'create_sale', metadata: SALE},
  });
  expect(currentSession().firstTimes).toMatchObject({home_walkthrough_showed: true});
  expect(sentTo('POST /core/user/set-props/firstTimes')[0]?.body).toMatchObject({
    props: {home_walkthrough_showed: true},
  });
  // The walkthrough flag that is now set in the session switches the tasks off.
  expect(checklist.current.isFeatureOnboardingEnabled).toBe(false);
});

/**
 * Each case breaks one of the conditions for offering tasks, while `open` still makes the user a
 * newcomer.
 */
const others: {reason: string; options: Options}[] = [
  {reason: 'the old start', options: {flags: {new_onboarding: false}}},
  {reason: 'a flag that is off', options: {flags: {app_features_onboarding: false}}},
  {reason: 'an employee', options: {session: {userType: ROLE.ADMIN}}},
  {reason: 'the end of the tour', options: {session: {firstTimes: {home_walkthrough_showed: true}}}},
];

it.each(others)('offers no tasks because of $reason', async ({options}) => {
  const checklist = await open(options);
  const start = currentRoute()?.name;
  const onClose = jest.fn();
  expect(checklist.current.isFeatureOnboardingCompleted).toBe(true);

  await act(() => checklist.current.handleTaskCompletion({taskType: 'create_sale', onClose}));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(currentRoute()?.name).toBe(start);
  // Nothing was marked: the count reads the stored tasks, while the check above is true because
  // tasks that aren't offered count as completed.
  expect(checklist.current.completedTasksCount).toBe(0);
});
