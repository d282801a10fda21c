import { inMilliseconds } from '#core/time/units';
import { ErrorCode, LeagueHegemonyStageStatusType as Status } from '#enums';
import { refuse } from '#server/frame/Refusal';
import { allowOrder, station } from './armies';
import { capture, tellStrikeEnd } from './captures';
import { field } from './field';
import { isSheltered } from './marches';
import type { Army } from './state';
import { lineToArmy, tellArmy, tellBuilding } from './tell';
import type { War } from './War';

/** Hit points that an army of the match's mean power takes off a building with one strike. */
const DAMAGE = 100;
/** Bounds the share of that, so that the weakest is still a help. */
const [LEAST_SHARE, MOST_SHARE] = [0.6, 1.5];
const STRIKE_SCORE = 2;

/** What keeps the building where the army stands from being hit. */
function protectionFrom(war: War, army: Army): ErrorCode | undefined {
  if (war.building(army.at).guildId === army.guildId) return ErrorCode.WAR_OWN_SIDE;
  if (isSheltered(war, army, field().site(army.at))) return ErrorCode.WAR_SAFE_TIME;
  return war.defendersOf(army.at).length > 0 ? ErrorCode.WAR_DEFENDED : undefined;
}

export const whyNoStrike = (war: War, army: Army): ErrorCode | undefined =>
  protectionFrom(war, army) ?? (army.energy < war.rules.attackNpcEnergy() ? ErrorCode.WAR_NO_ENERGY : undefined);

function damageOf({ match: { armies } }: War, army: Army): number {
  const mean = armies.reduce((sum, { card }) => sum + card.power, 0) / armies.length;
  const share = Math.sqrt(army.card.power / Math.max(1, mean));
  return Math.round(DAMAGE * Math.min(MOST_SHARE, Math.max(LEAST_SHARE, share)));
}

/** Begins an attack on the building where the army stands. */
export function strike(war: War, army: Army): void {
  allowOrder(war, army);
  const refusal = whyNoStrike(war, army);
  if (refusal) refuse(refusal);
  army.energy -= war.rules.attackNpcEnergy();
  army.status = Status.BATTLE;
  army.fight = { opponentId: 0, isAttacker: true };
  army.until = war.now + inMilliseconds(war.rules.attackNpcTime());
  lineToArmy(war, army)?.LeagueHegemonyStageAttackBuild({ battleEndTime: army.until });
  tellArmy(war, army);
  tellBuilding(war, army.at);
}

/** Ends a strike. The building takes no damage if a defender has come meanwhile, or if a fellow has taken it. */
export function endStrike(war: War, army: Army): void {
  const building = war.building(army.at);
  if (!protectionFrom(war, army)) {
    building.hp -= damageOf(war, army);
    army.deeds.strikes++;
    army.deeds.score += STRIKE_SCORE;
  }
  station(war, army);
  if (building.hp <= 0) capture(war, army, field().site(army.at));
  else tellBuilding(war, army.at);
  tellStrikeEnd(war, army);
  tellArmy(war, army);
}
