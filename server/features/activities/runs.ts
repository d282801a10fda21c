import type { ActInfo } from '#protocol/actInfoV2';
import { dayOf, timeOn } from '#server/frame/days';
import type { InRealm } from '#server/frame/state';
import { openTime } from '#server/realms';

/** An activity while it runs. The days of its row count from the realm's first one. */
export function runOf({ server, realm }: InRealm, id: number): ActInfo | undefined {
  const row = server.content.activity.getTpl(id);
  const firstDay = dayOf(openTime(server, realm)) + row.openDay() - 1;
  const startTime = timeOn(firstDay);
  const endTime = timeOn(firstDay + row.keepDay());
  if (server.now() < startTime || server.now() >= endTime) return undefined;
  return { id, type: row.type(), startTime, endTime, showRole: row.showRole() };
}
