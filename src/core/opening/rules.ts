import type { TableSet } from '#config/TableSet';
import { EFunctionOpenType as Kind } from '#enums';
import { DAY } from '../time/units';
import type { Standing } from './Standing';

export interface Condition {
  readonly type: Kind;
  readonly value: number;
  readonly value2: number;
}

type Stages = Pick<TableSet, 'stageDataTpl'>;
type Test = (player: Standing, condition: Condition, tables: Stages) => boolean;

const midnightBefore = (time: number) => new Date(time).setHours(0, 0, 0, 0);

const tests: { readonly [K in Kind]?: Test } = {
  [Kind.STAGE]: (player, { value }, { stageDataTpl }) =>
    stageDataTpl.getStageDataTpl(value) !== null && player.stageId() >= value,
  [Kind.VIP_LEVEL]: (player, { value }) => player.vipLevel() >= value,
  [Kind.LEVEL]: (player, { value }) => player.level() >= value,
  [Kind.GUILD_LEVEL]: (player, { value }) => (player.guildLevel() ?? -1) >= value,
  [Kind.SERVER_DAY]: (player, { value }) => player.now() - midnightBefore(player.openTime()) >= (value - 1) * DAY,
  [Kind.CLIMB_LAYER]: (player, { value }) => player.climbedLayer() >= value,
  [Kind.MINI_GAME]: (player, { value }) => player.hasPassedMiniGame(value),
  [Kind.REGISTERED_DAYS]: (player, { value }) => player.registDay() >= value,
  [Kind.CARD]: (player, { value }) => player.holdsCard(value),
  [Kind.MONEY_SPENT]: (player, { value }) => player.rechargeMax() / 100 >= value,
  [Kind.ENDLESS_TOWER](player, { value, value2 }) {
    const tower = player.tower();
    return tower !== undefined && (tower.level > value || (tower.level === value && tower.layers >= value2));
  },
  [Kind.ROLE_QUALITY]: (player, { value, value2 }) => player.rolesOfQuality(value) >= value2,
  [Kind.SWITCH]: (_, { value }) => value !== 0,
};

/** Kinds without a test always hold. */
export const isMet = (condition: Condition, player: Standing, tables: Stages): boolean =>
  tests[condition.type]?.(player, condition, tables) ?? true;

/** Conditions of a table's row, "kind_value_value2": one of those joined by "|", or all of those joined by "&". */
export function isTextMet(text: string, player: Standing, tables: Stages): boolean {
  const holds = (part: string) => {
    const [type, value = 0, value2 = 0] = part.split('_').map(Number);
    return isMet({ type, value, value2 }, player, tables);
  };
  return text.includes('|') ? text.split('|').some(holds) : text.split('&').every(holds);
}

const KINDS_WITH_MESSAGE = [
  Kind.STAGE,
  Kind.VIP_LEVEL,
  Kind.LEVEL,
  Kind.GUILD_LEVEL,
  Kind.SERVER_DAY,
  Kind.CLIMB_LAYER,
  Kind.MINI_GAME,
  Kind.ENDLESS_TOWER,
];

/** Whether a tested condition has a short message for the player. */
export const kindHasMessage = (type: Kind, holds: boolean): boolean =>
  KINDS_WITH_MESSAGE.includes(type) || (type === Kind.REGISTERED_DAYS && !holds);

/**
 * Returns the condition that decides whether a function is open, or undefined if nothing stands in its way. If `any`
 * has conditions with a message for the player, only these count, and one that is met is enough. Otherwise every
 * condition of `all` must be met.
 */
export function decide<Tested extends { readonly isOpen: boolean }>(
  all: readonly Tested[],
  any: readonly Tested[],
  hasMessage: (one: Tested) => boolean,
): Tested | undefined {
  const withMessage = any.filter(hasMessage);
  return withMessage.find(one => one.isOpen) ?? withMessage.at(-1) ?? all.find(one => !one.isOpen);
}
