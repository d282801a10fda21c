/*
 * Sets up and runs the battles of one event mode. Setup copies the picked fight into a
 * BattleCreateInfo: background, title, flags, and one or two enemy teams built from the NPC
 * templates. The fight type object then works from the battleParam stored there. It compares the
 * stored end time with the current one and sends layer and pos to the server when the battle
 * starts. The two halves therefore depend on the same three battleParam fields.
 */
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFightType, EXuanYuanEventType } from '#enums';
import type { XuanYuanEventInfo } from '#protocol/xuanYuan';
import type { RoleInfo } from '#roles/records';
import { platformGrade } from '../rules/enemies';
import { PLATFORM_TEAMS } from '../rules/teams';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';
import { bySlot, shownRole } from '../setup/npcRoles';

interface PlatformFight {
  readonly game: Pick<XuanYuanEventInfo, 'type' | 'arrayId' | 'npcId' | 'hps'>;
  readonly difficalty: number;
  readonly layer: number;
  readonly pos: number;
  readonly skipFight?: boolean;
}

const GROUND = { usual: 110, hard: 111 };

/**
 * Read afresh on every call, because isStillThere compares the current value with the one that
 * setup stored.
 */
const endTime = () => dal.xuanYuan.xuanyuanInfo?.endTime;

function enemy(id: number, npcLevel: number): RoleInfo {
  const grade = platformGrade(dal.tploader, id, npcLevel);
  // Without a grade, level and quality stay undefined and the id alone describes the role.
  return shownRole({ id, level: grade?.level(), quality: grade?.quality() });
}

export function setBattleConfigXyt(setUp: BattleCreateInfo, fight: PlatformFight): void {
  const { game, difficalty, layer, pos, skipFight = false } = fight;
  const [oneTeam, twoTeams] = PLATFORM_TEAMS;
  const hasTwoTeams = game.type === EXuanYuanEventType.TWOMONSTER;
  setUp.formationTypeList = hasTwoTeams ? twoTeams : oneTeam;
  setUp.setBattleBgConfig(EFightType.XYT, difficalty);
  setUp.battleTitleName = Locale('formation.tiele.one');
  setUp.isShowRoleBlood = true;
  setUp.isLockWinTeam = true;
  setUp.isSkipBattle = skipFight;
  setUp.battleParam = { layer, pos, endTime: endTime() };
  const array = dal.tploader.xuanyuanNpcArray.getTpl(game.arrayId);
  // An id of 0 marks a template that was not found. Title, flags and battleParam are already set
  // by then, but no enemies are.
  if (array.id() === 0) {
    console.warn('no found npcArrayTpl', game.arrayId);
    return;
  }
  const npc = dal.tploader.xuanYuanNpcTpl.getTpl(game.npcId);
  for (const [team, type] of setUp.formationTypeList.entries()) {
    // Both teams share one hit point list, the second starting halfway: with 12 entries team 0
    // reads from index 0 and team 1 from index 6.
    const hps = game.hps.slice((team * game.hps.length) / 2);
    const roleIds = elements(array, team === 0 ? 'npcs' : 'npcs2');
    // An empty slot or one with no hit points left becomes undefined instead of being dropped, so
    // the others keep their slot numbers.
    const living = roleIds.map((id, slot) => (id && hps[slot] ? enemy(id, npc.level()) : undefined));
    // The template counts from 1 and the map from 0, so boss index 3 is stored as 2.
    setUp.bossIdxMap.set(type, array.bossIndex() - 1);
    setUp.setEnemies(type, bySlot(living.entries()), npc.power());
  }
}

export const xuanYuan: FightType = {
  ground: difficulty => (difficulty === 1 ? GROUND.usual : GROUND.hard),
  roles: filter => dal.xuanYuan.getSurviveRoleToRoleInfo(...filter),
  hasSpecialRoles: true,
  isStillThere: ({ battleParam }) => battleParam?.endTime === endTime(),
  start({ battleParam, isSkipBattle }) {
    // A layer or pos of 0 counts as missing, and then no request is sent.
    if (!battleParam?.layer || !battleParam.pos) return false;
    dal.xuanYuan.triggerXuanYuanEventRequest(battleParam.layer, battleParam.pos, isSkipBattle);
    return true;
  },
  refresh: () => dal.xuanYuan.eventManager.evtWindowResetUpdate.trigger(),
};
