import { elements } from '#config/elements';
import { EFightType } from '#enums';
import { WAVES } from '#features/guild/exerciseLand/rules';
import { type Encounter, fightOut, npcs, type Outcome, type Side } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';
import { Dice } from '#server/people/Dice';
import { noteProgress } from './tiers';

const WAVES_AN_OFFER = 2;
const BUFFS_AN_OFFER = 3;

/** Who drives a run on: the fast fight has left it waiting, the player watches it, or the server has it to itself. */
type Pace = 'waiting' | 'watched' | 'background';

/** One role's way through a tier. It stays after its end, until its result has been shown. */
export interface Run {
  readonly layer: number;
  /** The player's side, with the role as it was when the run began. */
  readonly own: Side;
  /** With it a wave goes the same way again, so that none need be kept. */
  readonly seed: number;
  pace: Pace;
  /** The last one that was fought, and how it went. */
  wave: number;
  isWin: boolean;
  readonly buffIds: number[];
}

export const running = playerState('exerciseLandRun', () => ({ run: null as Run | null }));

export const isOver = ({ wave, isWin }: Run): boolean => wave === WAVES || (wave > 0 && !isWin);

/** The buffs to choose from before the next wave; after most waves there are none. */
export function offerOf({ server }: Player, run: Run): number[] {
  if (run.wave === 0 || run.wave % WAVES_AN_OFFER !== 0 || isOver(run)) return [];
  const ids = server.content.exerciseLandBuffTpl.getAllList().map(row => row.id());
  const unlearned = ids.filter(id => !run.buffIds.includes(id));
  return new Dice(run.seed, 'offer', run.wave).shuffled(unlearned).slice(0, BUFFS_AN_OFFER);
}

export function sidesOf({ server: { content } }: Player, { own, layer, wave, buffIds }: Run): Encounter {
  const buffs = buffIds.flatMap(id => content.exerciseLandBuffTpl.getTpl(id) ?? []);
  return {
    own: { ...own, skills: buffs.map(buff => ({ skillId: buff.spellID(), level: 1 })) },
    enemy: npcs(content, elements(content.exerciseLandBossTpl.getTpl(layer, wave), 'npcs')),
  };
}

export function lastWaveOf(player: Player, run: Run): Outcome {
  const rules = { seed: run.seed + run.wave, process: run.wave, maxProcess: WAVES };
  return fightOut(player.server, EFightType.GUILD_FAIRYLAND, [sidesOf(player, run)], rules);
}

/** Takes the buff at this place of the offer, and fights on. An offer is shuffled, so its first is one of chance. */
export function fightNextWave(player: Player, run: Run, choice = 0): Outcome {
  run.buffIds.push(...offerOf(player, run).slice(choice, choice + 1));
  run.wave++;
  const outcome = lastWaveOf(player, run);
  run.isWin = outcome.isWin;
  if (run.isWin) noteProgress(player, run.layer, run.wave);
  return outcome;
}
