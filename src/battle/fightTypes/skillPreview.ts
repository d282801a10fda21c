import { dal } from '#core/dal';
import { EAttributeType, EFightType } from '#enums';
import { getQualityMax, getRoleMaxLevel } from '#roles/levels';
import { getAllSkillList } from '#roles/skills';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import { BattleConfig } from '../sim/BattleConfig';
import type { BeginRecord, FighterRecord } from '../sim/BeginRecord';
import { attrList } from '../sim/battleAttributes';
import { BattleMaxAnger } from '../sim/battleRules';
import { EFightRoleType } from '../sim/wireEnums';

const DUMMY_ROLE = 28;
const SHOWN_GRID = 1;
const ROUNDS = 1000;
const BLOOD = 1_000_000;
const FORCE = 250_000;
const DEFENCE = 8000;
const AGILITY = { shown: 8000, dummy: 100 };

export function setBattleConfigSkillPreview(setUp: BattleCreateInfo): void {
  setUp.isSkillPreview = true;
  setUp.setBattleBgConfig();
}

/** All begin half hurt, so that healing shows. */
function fighter(roleId: number, posindex: number): FighterRecord | undefined {
  const row = dal.tploader.roleTpl.getRoleTpl(roleId);
  if (!row) return undefined;
  const isShown = posindex === SHOWN_GRID;
  const level = getRoleMaxLevel(getQualityMax(row.qualityMax()));
  const { mainSkill, passiveSkillList } = getAllSkillList(roleId, level);
  const attributes = new Map([
    [EAttributeType.BLOOD, BLOOD],
    [EAttributeType.FORCE, FORCE],
    [EAttributeType.DEFENCE, DEFENCE],
    [EAttributeType.AGILITY, isShown ? AGILITY.shown : AGILITY.dummy],
  ]);
  return {
    typeid: EFightRoleType.PLAYER,
    roleId,
    posindex,
    level,
    quality: row.quality(),
    power: 0,
    maxhp: BLOOD / 2,
    anger: isShown ? BattleMaxAnger : 0,
    attr: attrList(attributes),
    spellId: mainSkill ?? null,
    passiveskill: passiveSkillList,
  };
}

/** The role among dummies, ready to cast. */
export function skillPreviewFight(roleId: number): BeginRecord {
  const grids = [...BattleConfig.SelfRoleGridList, ...BattleConfig.EmeryRoleGridList];
  const rolelist = grids.flatMap(grid => fighter(grid === SHOWN_GRID ? roleId : DUMMY_ROLE, grid) ?? []);
  return { fighttype: EFightType.NODE, randomSeed: 0, maxRound: ROUNDS, rolelist, otherRolelist: [] };
}
