import {showDialog} from './showDialog';
import {showNotice} from './showNotice';
import type {Notices} from './types';

export const notices: Notices = {show: showNotice, ask: showDialog};
