/** Only a browser has a history of its own beside that of the app. */
export const useBrowserHistory = () => true;
