import {createStore} from 'zustand/vanilla';

/**
 * How the employee is saved that is being confirmed. The write belongs to the form: with the sheet it would forget what
 * an unanswered press may have stored.
 */
export const employeeToConfirm = createStore<{save?: () => Promise<unknown>}>(() => ({}));
