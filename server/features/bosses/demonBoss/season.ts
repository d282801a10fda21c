import { Seasons } from '#server/calendar/Seasons';
import type { InRealm } from '#server/frame/state';

export const FIGHT_DAYS = 5;

export const seasons = new Seasons({ days: 7, phases: { fight: [1], prizes: [FIGHT_DAYS + 1] } });

/** The stage of the road from which on a player belongs to each layer. */
const LAYER_STAGES = [0, 60, 85];

export const LAYERS = LAYER_STAGES.map((_, index) => index + 1);

export const layerAt = (stage: number): number => LAYER_STAGES.findLastIndex(first => stage >= first) + 1;

export const isFightTime = (home: InRealm): boolean => seasons.current(home)?.phase === 'fight';

/** The bosses of a layer take turns. */
export function bossOf(home: InRealm, layer: number): number {
  const bosses = home.server.content.demonBossTpl.getListOfLayer(layer);
  const season = seasons.current(home);
  return season && bosses.length > 0 ? bosses[(season.number - 1) % bosses.length].bossId() : 0;
}
