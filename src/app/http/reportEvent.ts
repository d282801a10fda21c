import { HubApi } from './HubApi';

/** An analytics event without details. */
export const reportEvent = (eventName: string): void => HubApi.reportJsonData({ eventName, data: '{}' });
