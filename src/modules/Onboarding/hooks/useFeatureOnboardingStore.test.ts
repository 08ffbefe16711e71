/*
 * Uses the store without rendering: it marks tasks for two users and takes one user's back, to
 * show that the other's stay.
 */
import {useFeatureOnboardingStore} from './useFeatureOnboardingStore';

it('counts the tasks of each user apart, and takes them back one by one or all', () => {
  const {getUserData, markTaskAsCompleted, resetTaskCompletion, resetAllTasks} = useFeatureOnboardingStore.getState();
  // `getUserData` reads the state at each call, so functions taken from one snapshot still see
  // later changes.
  const listDone = (userId: string) =>
    Object.entries(getUserData(userId).completedTasks).flatMap(([task, isDone]) => (isDone ? task : []));

  markTaskAsCompleted('ana', 'create_product');
  markTaskAsCompleted('ana', 'create_sale');
  markTaskAsCompleted('luis', 'create_sale');
  resetTaskCompletion('ana', 'create_product');
  expect(listDone('ana')).toEqual(['create_sale']);

  resetAllTasks('ana');
  expect(listDone('ana')).toEqual([]);
  expect(listDone('luis')).toEqual(['create_sale']);
});
