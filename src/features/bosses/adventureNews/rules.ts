import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { goods, type RewardItem, resource } from '#core/text/rewards';
import { ECampType, EHeadResType, KnownItem } from '#enums';

// The rules of errands, for the windows and the server alike.

/** The event and the instance of the first errand, which is never replaced. */
export const FIRST_ERRAND = 1;

/** What the two settings offer. */
export const LOWEST_SETTING = 4;
export const MOST_STARS = 9;
export const SETTINGS = Array.from({ length: MOST_STARS - LOWEST_SETTING + 1 }, (_, index) => LOWEST_SETTING + index);
/** A refresh quality of 9 is saved as this. */
export const ALL_STARS = 10;

export enum ESettingType {
  REFRESH = 1,
  ONE_KEY = 2,
}

export enum ERefreshType {
  TOKEN = 1,
  FINE_TOKEN = 2,
  STONES = 3,
}

export const REFRESH_ITEMS = {
  [ERefreshType.TOKEN]: KnownItem.DISPATCH_TOKEN,
  [ERefreshType.FINE_TOKEN]: KnownItem.FINE_DISPATCH_TOKEN,
};

const MOST_DEPLOYED = 3;

export interface Errand {
  readonly instanceId: number;
  readonly id: number;
  readonly endTime: number;
  readonly lock: boolean;
}

export interface Candidate {
  readonly instanceId: number;
  readonly quality: number;
  readonly camp: ECampType;
}

export interface Demand {
  /** One for each slot. */
  readonly camps: readonly ECampType[];
  readonly quality: number;
  /** The number of roles that must have that quality. */
  readonly count: number;
}

export const isIdle = ({ endTime }: Errand): boolean => endTime <= 0;
export const isRunning = ({ endTime }: Errand, now: number): boolean => now < endTime;
export const isFinished = (errand: Errand, now: number): boolean => !isIdle(errand) && !isRunning(errand, now);

/** Neither a refresh nor midnight takes any other away. */
export const isReplaceable = (errand: Errand): boolean =>
  isIdle(errand) && !errand.lock && errand.instanceId !== FIRST_ERRAND;

export const starsOf = (tables: TableSet, { id }: Errand): number => tables.adventureNewsEventTpl.getTpl(id).quality();

export const mostErrands = (tables: TableSet): number =>
  tables.constantTpl.getConstantValue('adventure.news.event.maxnum');

export const toRefresh = <T extends Errand>(tables: TableSet, errands: readonly T[], quality: number): T[] =>
  errands.filter(errand => isReplaceable(errand) && (quality >= MOST_STARS || starsOf(tables, errand) < quality));

/** The errands that one tap sends somebody on. The lowest setting stands for fewer stars as well. */
export const toDispatch = <T extends Errand>(tables: TableSet, errands: readonly T[], chosen: readonly number[]): T[] =>
  errands.filter(errand => isIdle(errand) && chosen.includes(Math.max(starsOf(tables, errand), LOWEST_SETTING)));

/** An item refreshes any number of errands; stones are paid for each. */
export function refreshPrice(tables: TableSet, type: ERefreshType, count: number): RewardItem {
  if (type !== ERefreshType.STONES) return goods(REFRESH_ITEMS[type], 1);
  const each = Number(tables.constantTpl.getConstantValueStr('adventure.news.event.flush.type3.cost.num'));
  return resource(EHeadResType.LING_SHI, each * count);
}

export const demandOf = (event: tpl.AdventureNewsEventTpl): Demand => ({
  camps: elements(event, 'roleCamps'),
  quality: event.roleQuality(),
  count: event.roleQualityNum(),
});

export const countOfQuality = (roles: readonly Candidate[], { quality, count }: Demand): number =>
  Math.min(count, roles.filter(role => role.quality >= quality).length);

/** The slots that name a camp. Two for the same camp need two roles. */
export function campSlots(roles: readonly Candidate[], { camps }: Demand): { camp: ECampType; isMet: boolean }[] {
  const named = camps.filter(camp => camp !== ECampType.NONE);
  return named.map((camp, slot) => {
    const before = named.slice(0, slot).filter(other => other === camp).length;
    return { camp, isMet: roles.filter(role => role.camp === camp).length > before };
  });
}

export const meetsDemand = (roles: readonly Candidate[], demand: Demand): boolean =>
  roles.length > 0 &&
  roles.length <= demand.camps.length &&
  countOfQuality(roles, demand) >= demand.count &&
  campSlots(roles, demand).every(({ isMet }) => isMet);

/** The last camp that stands more than once, with its count, and the last that stands once; 0 where there is none. */
export function findDuplicatesAndUnique(camps: readonly ECampType[]) {
  const countOf = (camp: ECampType) => camps.filter(other => other === camp).length;
  const distinct = [...new Set(camps)];
  const repeated = distinct.findLast(camp => countOf(camp) > 1);
  return {
    repeatNum: repeated ?? ECampType.NONE,
    repeatCount: repeated === undefined ? 0 : countOf(repeated),
    noRepeat: distinct.findLast(camp => countOf(camp) === 1) ?? ECampType.NONE,
  };
}

/** The best for the quality, then the best of the other camps. It may fall short of the demand. */
export function oneKeyChoice(free: readonly Candidate[], { camps, quality, count }: Demand): Candidate[] {
  const bestOf = (camp: ECampType) =>
    free.filter(role => camp === ECampType.NONE || role.camp === camp).sort((a, b) => b.quality - a.quality);
  const { repeatNum, repeatCount, noRepeat } = findDuplicatesAndUnique(camps);
  const candidates = bestOf(repeatCount === count ? repeatNum : noRepeat).filter(role => role.quality >= quality);
  if (candidates.length === 0) return [];
  const first = candidates.slice(0, count);
  const others = camps.filter(camp => !first.some(role => role.camp === camp)).flatMap(bestOf);
  return [...new Set([...first, ...others])].slice(0, MOST_DEPLOYED);
}
