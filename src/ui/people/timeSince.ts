import { Locale, LocaleFormat } from '#core/text/Locale';
import { timestampMs } from '#core/time/serverTime';
import { DAY, HOUR, MINUTE } from '#core/time/units';

const MONTH = 30 * DAY;

const UNITS = [
  [MONTH, 'friend_offline_1'],
  [DAY, 'friend_offline_2'],
  [HOUR, 'friend_offline_3'],
  [MINUTE, 'friend_offline_4'],
] as const;

/** "3天前", by the server's clock. A unit is used from two of it on: 29 hours stay hours. */
export function timeSince(time: number): string {
  const elapsed = timestampMs() - time;
  const unit = UNITS.find(([length]) => elapsed >= 2 * length);
  if (!unit) return Locale('friend_offline_5');
  const [length, key] = unit;
  return LocaleFormat(key, Math.floor(elapsed / length));
}
