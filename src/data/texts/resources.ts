import {auth} from './es/auth';
import {commons} from './es/commons';
import {signin} from './es/signin';
import {welcome} from './es/welcome';
import {auth as ptAuth} from './pt/auth';
import {commons as ptCommons} from './pt/commons';
import {signin as ptSignin} from './pt/signin';
import {welcome as ptWelcome} from './pt/welcome';

const es = {commons, welcome, signin, auth};
const pt: typeof es = {commons: ptCommons, welcome: ptWelcome, signin: ptSignin, auth: ptAuth};

export const resources = {es: {translation: es}, pt: {translation: pt}};
