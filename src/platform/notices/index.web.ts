import {showDialog} from './showDialog';
import {showNotice} from './showNotice';
import type {Notices} from './types';

/** The browser's own question, with its own buttons. The last of ours agrees. */
const confirm: Notices['ask'] = ({title, message, buttons}) => {
  const isAgreed = window.confirm([title, message].filter(Boolean).join('\n\n'));
  buttons.at(isAgreed ? -1 : 0)?.onPress?.();
};

export const notices: Notices = {
  show: showNotice,
  // Safari has dialogs since iOS 15.4.
  ask: 'HTMLDialogElement' in window ? showDialog : confirm,
};
