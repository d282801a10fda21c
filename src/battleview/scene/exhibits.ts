import { stageWaves } from '#battle/rules/enemies';
import { npcRole } from '#battle/setup/npcRoles';
import type { BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { EBattleActionType } from '#battle/sim/BattleInterface';
import type { BeginRecord } from '#battle/sim/BeginRecord';
import { ESpellResultAddHpType, ESpellResultRemoveHpType } from '#battle/sim/wireEnums';
import { buffs, jointSpells, roleIdeas } from '#content/battle';
import { Buff } from '#content/battle/buffs';
import { foeSkills } from '#content/battle/displays/foeSkills';
import { randomFight } from '#content/battle/randomFight';
import { mapOf } from '#content/ids';
import { role } from '#content/roles/roles';
import { chapters } from '#content/stage/chapters';
import { dal } from '#core/dal';
import { EAttributeType, EWindowType } from '#enums';
import type { Exhibit, Exhibits, Staging } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { RoleBanner } from '../labels/RoleBanner';
import { BOSS_STAGE, fightStage, saveTwoTeams, TWO_WAVES } from '../testing/fightStage';
import {
  actionOf,
  bossFight,
  buffed,
  GRIDS,
  healed,
  hurt,
  jointFight,
  lastMoment,
  missed,
  parade,
  soloFight,
} from '../testing/madeUp';
import { setPace, showFight, showStill } from '../testing/showFight';

const SHIELD = 200_000;
/** Where a chapter's boss stands, and one of the others. */
const [BOSS, OTHER] = [10, 9];

/** Seconds after the opening at which there is something to see. */
const MOMENTS = { entry: 1, lastBlow: 2.9, numbers: 2.15, opening: 2.4, buffs: 3, skill: 3.4, jointSpell: 4.8 };

/** Fighters run in from beyond the edges, and banners fly through. */
const moving = (at: number, open: () => void): Staging => ({ at, open, intended: [/runs out of/] });

const onAuto = (at: number, begin: () => BeginRecord, chapter?: number) =>
  moving(at, () => {
    setPace(0, true);
    showFight(begin(), chapter && mapOf(chapter));
  });

const still = (at: number, results: readonly BattleSpellResult[]) =>
  moving(at, () => {
    setPace(0, true);
    showStill(parade(roleIdeas.slice(0, GRIDS.length).map(({ id }) => id)), scene =>
      scene.player.onActions([actionOf(results)], EBattleActionType.NORMAL),
    );
  });

/** He is down, and may come back. */
function showLyingBoss(): void {
  setPace(0, true);
  showStill(bossFight(1), scene =>
    scene.player.onActions([actionOf([buffed(BOSS, Buff.REBIRTH), hurt(BOSS, 1_000_000)])], EBattleActionType.NORMAL),
  );
}

const skillOf = (roleId: number, hasBanner = false) =>
  onAuto(MOMENTS.skill + (hasBanner ? RoleBanner.seconds : 0), () => soloFight(roleId));

function dozens<T>(name: string, list: readonly T[], exhibitOf: (dozen: T[]) => Exhibit): Exhibits {
  const entries = Array.from({ length: Math.ceil(list.length / GRIDS.length) }, (_, index) => [
    `${name}${index + 1}`,
    exhibitOf(list.slice(index * GRIDS.length, (index + 1) * GRIDS.length)),
  ]);
  return Object.fromEntries(entries);
}

function showOpening(): void {
  const { BLOOD_PERCE_PERCENT, FORCE, DEFENCE, AGILITY } = EAttributeType;
  const attrs = new Map([BLOOD_PERCE_PERCENT, FORCE, DEFENCE, AGILITY].map(id => [id, id === AGILITY ? -20 : 500]));
  const entries = GRIDS.map(grid => ({ grid, attrs, spellId: 0 }));
  showStill(randomFight(3), scene => scene.player.onStartAttr(entries, []));
}

function openBossCard(): void {
  const [{ npcIds, bossSlot }] = stageWaves(dal.tploader.stageDataTpl.getStageDataTpl(BOSS_STAGE)!);
  WindowKit.instance.OpenWindow(EWindowType.BATTLE_BOSS_SHOW, { roleInfo: npcRole(npcIds[bossSlot])! });
}

export const exhibits: Exhibits = {
  BATTLE: moving(MOMENTS.entry, () => fightStage(BOSS_STAGE)),
  BattleWaves: { ...moving(MOMENTS.entry, () => fightStage(TWO_WAVES)), prepare: saveTwoTeams },
  BATTLE_BOSS_SHOW: openBossCard,
  BattleOpening: moving(MOMENTS.opening, showOpening),
  BattleOfHeroes: onAuto(MOMENTS.skill, () => randomFight(3), 4),
  BattleNumbers: still(MOMENTS.numbers, [
    hurt(0, 1234),
    hurt(1, 56_789, { type: ESpellResultRemoveHpType.SKILL }),
    hurt(2, 128_400, { isCrit: true }),
    hurt(3, 4321, { isRestrain: true }),
    hurt(4, 800, { shieldValue: 2400 }),
    missed(5),
    healed(9, 36_000),
    healed(10, 9000, ESpellResultAddHpType.REVIVE),
    hurt(11, 0, { resistanceSpellId: 1 }),
    hurt(13, 420_000, { isCrit: true, isRestrain: true }),
    hurt(14, 500_000),
  ]),
  BattleLastBlow: onAuto(MOMENTS.lastBlow, () => lastMoment(parade([1001, 1007, 1019]), OTHER), 4),
  BattleBossFalls: onAuto(MOMENTS.lastBlow, () => lastMoment(bossFight(1), BOSS), 1),
  BattleBossMayRise: moving(MOMENTS.buffs, showLyingBoss),
  ...dozens('BattleBuffs', buffs, dozen =>
    still(
      MOMENTS.buffs,
      dozen.map(({ buffId }, i) => buffed(GRIDS[i], buffId, SHIELD)),
    ),
  ),
  ...Object.fromEntries(
    chapters.map((_, i) => [`BattleBoss${i + 1}`, onAuto(MOMENTS.entry, () => bossFight(i + 1), i + 1)]),
  ),
  ...dozens('BattleFoes', Object.keys(foeSkills).map(Number), ids => onAuto(MOMENTS.skill, () => parade(ids))),
  ...Object.fromEntries(role.map(({ id, skillShow }) => [`Skill${id}`, skillOf(id!, skillShow)])),
  ...Object.fromEntries(
    jointSpells
      .filter(({ id, displayId }) => id === (displayId ?? 0) + 1)
      .map(({ id }) => [`Joint${id}`, onAuto(MOMENTS.jointSpell, () => jointFight(id))]),
  ),
};
