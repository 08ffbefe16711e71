import type {Screens} from '@/modules/core/navigation/ScreenProps';

/** A screen of the app, with what it takes. */
export type HomeTarget = {
  [Name in keyof Screens]: {screen: Name; navigationParams?: Screens[Name]};
}[keyof Screens];

/** A page of the extra incomes, or their first one. */
export const extraIncome = (webviewPath?: string): HomeTarget => ({
  screen: 'ExtraIncome',
  navigationParams: {screen: 'ExtraIncomeWebview', params: webviewPath ? {webviewPath} : {}},
});
