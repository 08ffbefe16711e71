import {auth as authEs} from './es/auth';
import {commons as commonsEs} from './es/commons';
import {employees as employeesEs} from './es/employees';
import {menu as menuEs} from './es/menu';
import {welcome as welcomeEs} from './es/welcome';
import {auth as authPt} from './pt/auth';
import {commons as commonsPt} from './pt/commons';
import {employees as employeesPt} from './pt/employees';
import {menu as menuPt} from './pt/menu';
import {welcome as welcomePt} from './pt/welcome';

/** What the app reads before anybody is signed in. The rest comes with the signed-in screens. */
export const firstResources = {
  es: {translation: {auth: authEs, commons: commonsEs, employees: employeesEs, menu: menuEs, welcome: welcomeEs}},
  pt: {translation: {auth: authPt, commons: commonsPt, employees: employeesPt, menu: menuPt, welcome: welcomePt}},
};
