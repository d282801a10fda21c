import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { HttpClient } from './HttpClient';

export interface ReportEvent {
  readonly eventName: string;
  /** JSON, "{}" for an event without details. */
  readonly data: string;
}

/** Nobody waits for a report, and one that is lost changes nothing. */
function post(path: string, body: object): void {
  new HttpClient(Configure.getReportApi()).postJson(path, body).catch(() => {});
}

/** Who plays, as far as it is known: an error may come before there are models. */
const reporter = () => ({
  playerId: String(dal.session?.playerId ?? 0),
  serverId: String(dal.session?.serverId ?? 0),
  channel: Configure.channel,
});

/** Analytics events and script errors. */
export const HubApi = {
  reportJsonData(event: ReportEvent): void {
    const { playerInfo } = dal.session;
    const level = String(playerInfo?.level ?? 0);
    const vipLevel = String(playerInfo?.vipLevel ?? 0);
    post('/creport/report', Object.assign(event, reporter(), { accountId: '0', reason: '0', level, vipLevel }));
  },

  reportErrorLog(location: string, message: string, stack: string): void {
    post('/creport/error/log', { ...reporter(), location, message, stack });
  },
};
