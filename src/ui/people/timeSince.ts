import { Locale, LocaleFormat } from '#core/text/Locale';
import { timestampMs } from '#core/time/serverTime';
import { DAY, HOUR, inMilliseconds, inSeconds, MINUTE, SECOND } from '#core/time/units';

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

const UNITS_AWAY = [
  [DAY, 'common_time_out_4'],
  [HOUR, 'common_time_out_3'],
  [MINUTE, 'common_time_out_2'],
] as const;

/** The same to the second: "59秒前". A unit is used once more than one of it has passed. */
export function awayText(time: number): string {
  const elapsed = inMilliseconds(inSeconds(Math.max(timestampMs() - time, 0)));
  const [length, key] = UNITS_AWAY.find(([length]) => elapsed > length) ?? [SECOND, 'common_time_out_1'];
  return LocaleFormat(key, Math.floor(elapsed / length));
}
