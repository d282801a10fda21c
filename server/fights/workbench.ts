import { BattleConfig } from '#battle/sim/BattleConfig';
import { battleAttrIdxList } from '#battle/sim/battleAttributes';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { faultsOfBegin } from '#battle/sim/checkBeginRecord';
import { EFightType, ErrorCode } from '#enums';
import type { FightBeginMsg, FightRoleInfo } from '#protocol/fight';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { decide } from './Outcome';
import { show } from './results';

const MOST_SKILLS = 40;
const MOST_BESIDE = 5;
/** Products of such numbers still fit a message. */
const HIGHEST_ATTRIBUTE = 1e10;

const isWithin = (value: number, lowest: number, highest: number) => value >= lowest && value <= highest;

const isFair = ({ attr, passiveskill, anger, maxhp }: FightRoleInfo) =>
  attr.length === battleAttrIdxList.length &&
  attr.every(value => isWithin(value, -HIGHEST_ATTRIBUTE, HIGHEST_ATTRIBUTE)) &&
  passiveskill.length <= MOST_SKILLS &&
  isWithin(anger, 0, BattleMaxAnger) &&
  isWithin(maxhp, 0, HIGHEST_ATTRIBUTE);

function hasBothSides({ rolelist }: FightBeginMsg): boolean {
  const living = rolelist.filter(({ maxhp }) => maxhp > 0);
  return new Set(living.map(({ posindex }) => BattleConfig.isSelfGrid(posindex))).size === 2;
}

/** Fights a wave that a designer has put together, and plays it back. Nothing is paid or kept. */
export function fightClientData(player: Player, sent: FightBeginMsg | null): void {
  allow(sent !== null && sent.otherRolelist.length <= MOST_BESIDE, ErrorCode.ERROR_PARAMETER);
  const { randomSeed, rolelist, otherRolelist } = sent;
  allow(faultsOfBegin(sent).length === 0 && hasBothSides(sent), ErrorCode.ERROR_PARAMETER);
  allow([...rolelist, ...otherRolelist].every(isFair), ErrorCode.ERROR_PARAMETER);
  const fightType = EFightType.NODE;
  const begin = { fighttype: fightType, randomSeed, maxRound: 0, rolelist, otherRolelist };
  show(player, decide(player.server.content, { fightType, units: [], waves: [{ begin }] }));
}
