import type { EHomeRaffleType } from '#enums';
import type { GameServer } from '#server/frame/GameServer';
import { press } from '#testing/play';

export const enterHome = (...taps: string[]) => press('Tab_DONG_TIAN', 'Unit_SHUI_YUE_DONG_TIAN', ...taps);

/** Turns the server's luck so that every spin draws the first row of a type. */
export function fixReels(server: GameServer, type: EHomeRaffleType): void {
  const { constantTpl, homeRaffleTpl } = server.content;
  const entries = constantTpl.getConstantPairs('home.raffle.odds');
  const weightOf = (some: number[][]) => some.reduce((sum, [, weight]) => sum + weight, 0);
  const place = entries.findIndex(([id]) => homeRaffleTpl.getTpl(id)?.type() === type);
  server.random = () => (weightOf(entries.slice(0, place)) + 0.5) / weightOf(entries);
}
