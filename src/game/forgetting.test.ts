import { inspect } from 'node:util';
import { expect, test } from 'vitest';
import { CompBase } from '#core/CompBase';
import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { startWithoutEntering } from '#testing/play';
import { components } from './components';

/** Whole models and single fields that a lost connection leaves as they are, by the reason for it. */
const OUTLIVING = {
  'the next line takes the login up again': 'session',
  'the main screen goes on showing it until the login has sent it all again': `
    user general fight stageMap activity activityTask autoFightService serverFunction
    firstRecharge recommendGift coupon suvery role._packNum res.resMap sevenDayChallenge.day
    kunLun._rewardStatus equipBoss.canSweep demonBoss.allRewardState demonBoss.rankRewardState`,
  'a window that is open shows it, and asks only when it opens': `
    rank._pages rank._rankVals era honorHouse heavenEarth lunjiantai league leagueHegemony vxService role.likes role.codex
    returnRuins.returnRuinsInfoData returnRuins.stagePlayerInfo returnRuins.sweepResult
    returnRuins.newShopGoodNotice returnRuins._buffs returnRuins._resetsLeft returnRuins._goods
    adventureNews._adventureNewsInfo adventureNews.resetTime exorcism._endTime exorcism.banList
    godFight._groups godFight.godFightCrossServerInfo godFight.godFightGambleInfo godFight.godFightGuessInfo
    godFight.godFightGuessPopInfo godFight.godFightRecordInfo
    recruit.recruitRoleResponse recruit.lastActId recruit.unknownRoleIds recruit._isDrawing recruit._holdsPopups`,
  'what was said can still be read': 'chat',
  'the player is told that it was lost': 'recharge._isOrdering',
  'the next state is compared with it': 'exorcism._duel destinyGrid._earlier goods.addRecruitGoodsNum',
  'it is played or chosen on this device': `
    battle guide miniGameDogHead personRelation formationRelation miniGame.currentChapterId miniGame.isFirstPass
    climb.fightClimbType reclaim.mapId reclaim.reclaimTplData recruit.wishCard goods._used`,
  'it is shown once a run': `
    mq typeMQ activityV2._firstOpened legendArena.isPopupNotice targetRewards._chestOffer
    endlessTower.announcedLevel endlessTower.isLayerNameShowLayer exerciseLand._wasCutOff
    privilege.limitGifts.cacheLimitInfo guild._guild.offeredVote guild._league.offeredVote`,
  'it never changes': `
    tploader redPoint mission.limitTaskProgress goods.spiritBodyBaseId rank.topRankConfigDatas
    rank.topRankBaseConfigDatas role.talents.talentInfo skyBook.godWareNames secretPlace._coefficients
    guild._guild.league guild._guild.terms guild._league.league guild._league.terms`,
};

const outliving = Object.values(OUTLIVING).flatMap(paths => paths.trim().split(/\s+/));
const isOutliving = (path: string) => outliving.some(one => path === one || path.startsWith(`${one}.`));

type Holder = Record<string, unknown>;

/** Events, services and other models hold no state. */
const statesOf = (holder: object) =>
  Object.entries(holder).filter(
    ([field, value]) =>
      !/^(dal|owner|parts|eventObserver)$|service$/i.test(field) &&
      !(value instanceof Event || value instanceof CompBase || typeof value === 'function'),
  );

/** Some models keep a part of their state in a class of its own. */
function isHolder(value: unknown): value is Holder {
  if (typeof value !== 'object' || !value || Array.isArray(value)) return false;
  return !(value instanceof Map || value instanceof Set) && Object.getPrototypeOf(value) !== Object.prototype;
}

const fieldsOf = (holder: object, path: string): [path: string, value: string][] =>
  statesOf(holder).flatMap(([field, value]) =>
    isHolder(value) ? fieldsOf(value, `${path}.${field}`) : [[`${path}.${field}`, inspect(value, { depth: 1 })]],
  );

/** Something else of the same kind, as messages might have left it. */
function filled(value: unknown): unknown {
  if (typeof value === 'number') return value + 1;
  if (typeof value === 'boolean') return !value;
  if (typeof value === 'string') return `${value}.`;
  if (Array.isArray(value)) return [...value, {}];
  if (value instanceof Map) return value.set(0, {});
  if (value instanceof Set) return value.add({});
  return isHolder(value) ? fill(value) : { ...(value as object), more: {} };
}

function fill(holder: object): object {
  return Object.assign(holder, Object.fromEntries(statesOf(holder).map(([field, value]) => [field, filled(value)])));
}

/** Each model and part by its path from the hub. */
function modelsFrom(model: CompBase, path: string): [path: string, model: CompBase][] {
  const parts = Object.entries(model).filter(([, value]) => model.parts.includes(value));
  return [[path, model], ...parts.flatMap(([field, part]) => modelsFrom(part, `${path}.${field}`))];
}

test('after a lost line each model is like new, but for what is meant to outlive it', async () => {
  await startWithoutEntering();
  const names = Object.keys(components) as (keyof typeof components)[];
  const models = names.flatMap(name => modelsFrom(dal[name], name)).filter(([path]) => !isOutliving(path));
  const fields = () => models.flatMap(([path, model]) => fieldsOf(model, path));
  const asNew = new Map(fields());
  for (const [, model] of models) fill(model);
  dal.onServerDisconnect();
  const kept = fields().filter(([path, value]) => asNew.get(path) !== value && !isOutliving(path));
  expect(kept.map(([path]) => path)).toEqual([]);
});
