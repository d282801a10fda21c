import { HubApi } from './HubApi';

const show = (name: string, value: unknown) => console.error(name, value, typeof value);

/** Script errors that nobody caught. */
export const ErrorLog = {
  handle(location: string, message: string, stack: string): void {
    show('location: ', location);
    show('message: ', message);
    show('stack:', stack);
    HubApi.reportErrorLog(location, message, stack);
  },

  reportErrorMessage(message: string): void {
    HubApi.reportErrorLog('', message, '');
  },
};
