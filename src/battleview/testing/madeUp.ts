import { skillPreviewFight } from '#battle/fightTypes/skillPreview';
import { jointSpellBeside } from '#battle/rules/beside';
import type { BattleActionInfo, BattleHpLoss, BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import type { BeginRecord, FighterRecord } from '#battle/sim/BeginRecord';
import { attrList } from '#battle/sim/battleAttributes';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { ESpellResultAddHpType, ESpellResultRemoveHpType, ESpellResultType } from '#battle/sim/wireEnums';
import { npcRecord } from '#content/battle/fighter';
import { npcInstance, stageData } from '#content/stage/stages';
import { EAttributeType } from '#enums';

export const GRIDS = [...BattleConfig.SelfRoleGridList, ...BattleConfig.EmeryRoleGridList];
const CASTER = 1;

/** With these nobody falls before all have had their turns. */
const LASTING = new Map([
  [EAttributeType.BLOOD, 1_000_000],
  [EAttributeType.FORCE, 20_000],
  [EAttributeType.DEFENCE, 8000],
  [EAttributeType.AGILITY, 8000],
]);

const plain = (fighter: FighterRecord): FighterRecord => ({ ...fighter, passiveskill: [] });

/** The role among dummies, first to act and ready to cast. No passive skill comes between. */
export function soloFight(roleId: number): BeginRecord {
  const begin = skillPreviewFight(roleId);
  return { ...begin, rolelist: begin.rolelist.map(plain) };
}

/** Up to twelve roles, each of which casts its main skill in the first turn and attacks in the second. Dummies fill up. */
export function parade(roleIds: readonly number[]): BeginRecord {
  const rolelist = roleIds.map((id, index) => ({
    ...soloFight(id).rolelist[CASTER],
    posindex: GRIDS[index],
    attr: attrList(LASTING),
  }));
  const begin = soloFight(roleIds[0]);
  return { ...begin, rolelist: [...rolelist, ...begin.rolelist.slice(rolelist.length)] };
}

/** A chapter's last boss with his companions, who casts in the first turn. */
export function bossFight(chapter: number): BeginRecord {
  const { npc, npc2, npc3, ...last } = stageData.findLast(({ mapid }) => mapid === chapter)!;
  const bossIndex = last.bossIndex3 || last.bossIndex2 || last.bossIndex;
  const foes = (npc3 ?? npc2 ?? npc ?? '').split(',').flatMap((id, place) => {
    const row = npcInstance.find(one => one.id === Number(id));
    return row ? { ...npcRecord(row, BattleConfig.EmeryRoleGridList[place]), isBoss: place + 1 === bossIndex } : [];
  });
  const { rolelist, ...begin } = parade([1001, 1007, 1019, 1022, 1033, 1012]);
  const strength = { maxhp: LASTING.get(EAttributeType.BLOOD)!, attr: attrList(LASTING) };
  return {
    ...begin,
    rolelist: [
      ...rolelist.slice(0, 6),
      ...foes.map(({ isBoss, ...foe }) => ({ ...foe, ...strength, anger: isBoss ? BattleMaxAnger : 0 })),
    ],
  };
}

/** Of the foes only the one at a place is left, and the first blow fells him. */
export const lastMoment = ({ rolelist, ...begin }: BeginRecord, grid: number): BeginRecord => ({
  ...begin,
  rolelist: rolelist
    .filter(({ posindex }) => BattleConfig.isSelfGrid(posindex) || posindex === grid)
    .map(one =>
      one.posindex === grid
        ? { ...one, maxhp: 1, attr: attrList(new Map([[EAttributeType.BLOOD, 1]])) }
        : { ...one, anger: 0 },
    ),
});

/** Dummies, and a joint spell that is ready. */
export function jointFight(skillId: number): BeginRecord {
  const begin = soloFight(1001);
  const [spell] = jointSpellBeside(begin.rolelist, skillId, BattleConfig.SelfJoinSpellGrid);
  return { ...begin, otherRolelist: [{ ...spell, anger: BattleMaxAnger }] };
}

const about = (targetPosIndex: number, type: ESpellResultType) => ({ type, casterPosIndex: CASTER, targetPosIndex });

export const hurt = (grid: number, hp: number, more?: Partial<BattleHpLoss>): BattleSpellResult => ({
  ...about(grid, ESpellResultType.REMOVE_HP),
  removeHP: {
    type: ESpellResultRemoveHpType.NORMAL,
    hp,
    shieldValue: 0,
    isCrit: false,
    isRestrain: false,
    resistanceSpellId: 0,
    ...more,
  },
});

export const healed = (grid: number, hp: number, type = ESpellResultAddHpType.NONE): BattleSpellResult => ({
  ...about(grid, ESpellResultType.ADD_HP),
  addHP: { type, hp },
});

export const missed = (grid: number): BattleSpellResult => about(grid, ESpellResultType.MISS);

export const buffed = (grid: number, buffId: number, value = 0): BattleSpellResult => ({
  ...about(grid, ESpellResultType.ADD_BUFF),
  buff: { buffId, num: 1, value },
});

/** Spell 0 has no display: its results are shown at once. */
export const actionOf = (
  results: readonly BattleSpellResult[],
  spellId = 0,
  casterPosIndex = CASTER,
): BattleActionInfo => ({
  spellId,
  casterPosIndex,
  targetsPosIndex: [...new Set(results.map(result => result.targetPosIndex))],
  results,
  isUseAngerSpell: false,
  isAngerSpellCost: false,
});
