import {auth} from './auth';

export const signin = {signInPhone: auth.welcome.signInPhone};
