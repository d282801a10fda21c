import { Locale, LocaleFormat } from '#core/text/Locale';
import type { Label } from '#engine';
import { awayText } from '#ui/people/timeSince';
import { Signal } from './parts';

/** In the realm's list of power. */
export const placeText = (rank: number): string =>
  rank > 0 ? LocaleFormat('ai_faction_challenge.text.5', rank) : Locale('xianrenyiji_game_115');

/** Here, or how long away by the server's clock. */
export function showUserStatus(label: Label, logoutTime: number): void {
  const isHere = logoutTime === 0;
  label.text = isHere ? Locale('guild.online.now') : awayText(logoutTime);
  label.color = isHere ? Signal.GOOD : Signal.AWAY;
}
