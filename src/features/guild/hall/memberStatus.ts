import { Locale, LocaleFormat } from '#core/text/Locale';
import { timestampMs } from '#core/time/serverTime';
import type { Label } from '#engine';
import { Signal } from './parts';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A unit is used once more than one of it has passed. */
const UNITS = [
  [DAY, 'common_time_out_4'],
  [HOUR, 'common_time_out_3'],
  [MINUTE, 'common_time_out_2'],
] as const;

export function awayText(seconds: number): string {
  const [unit, key] = UNITS.find(([length]) => seconds > length) ?? [1, 'common_time_out_1'];
  return LocaleFormat(key, Math.floor(seconds / unit));
}

/** In the realm's list of power. */
export const placeText = (rank: number): string =>
  rank > 0 ? LocaleFormat('ai_faction_challenge.text.5', rank) : Locale('xianrenyiji_game_115');

/** Here, or how long away by the server's clock. */
export function showUserStatus(label: Label, logoutTime: number): void {
  const isHere = logoutTime === 0;
  const seconds = Math.max(0, Math.floor((timestampMs() - logoutTime) / 1000));
  label.text = isHere ? Locale('guild.online.now') : awayText(seconds);
  label.color = isHere ? Signal.GOOD : Signal.AWAY;
}
