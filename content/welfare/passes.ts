import { EGatePassKind as Line, EGatePassType as Pass, EHeadResType as Res } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { campTicket, Item, piecesOf, spiritBody } from '../ids';
import { costs } from '../shop/prices';
import { goods, resource, series, type Thing } from '../write';

interface PassIdea {
  readonly type: Pass;
  readonly name: string;
  readonly yuan: 30 | 68;
  readonly levels: number;
  /** Points from one level to the next. */
  readonly step: number;
  /** What both lines pay, by the level. */
  readonly free: (level: number) => Thing;
  readonly bought: (level: number) => Thing[];
}

const everyFifth = (level: number) => level % 5 === 0;

const passes: readonly PassIdea[] = [
  {
    // Its points come from the tasks of the week.
    type: Pass.HEDAO,
    name: '合道战令',
    yuan: 68,
    levels: 30,
    step: 15,
    free: level => (everyFifth(level) ? goods(Item.RECRUIT_TICKET, 3) : goods(Item.ART_NOTES, 5)),
    bought: level =>
      everyFifth(level)
        ? [goods(piecesOf(1032), 10), goods(campTicket(5))]
        : [goods(Item.ART_NOTES, 10), resource(Res.LING_SHI, 80)],
  },
  {
    // Its points come from the tasks of the day.
    type: Pass.EXPERIENCE,
    name: '历练战令',
    yuan: 30,
    levels: 40,
    step: 60,
    free: level => (everyFifth(level) ? goods(Item.RECRUIT_TICKET, 2) : resource(Res.COIN, 20_000 * level)),
    bought: level =>
      everyFifth(level)
        ? [goods(spiritBody(0, level > 20 ? 6 : 5)), goods(Item.RECRUIT_TICKET, 3)]
        : [resource(Res.ROLEEXP, 20_000 * level), resource(Res.LING_SHI, 50)],
  },
];

/** Days that a pass runs. */
const Month = 30;

export const gatePassRecharge: Rows<'gatePassRecharge'> = passes.flatMap(({ type, name, yuan }) =>
  [Line.FREE, Line.ADVANCED].map(
    (kind): Row<'gatePassRecharge'> => ({
      id: 10 * type + kind,
      name: kind === Line.FREE ? name : `进阶${name}`,
      type,
      kind,
      price: kind === Line.FREE ? 0 : 100 * yuan,
      rechargeId: kind === Line.FREE ? 0 : costs(yuan),
      time: Month,
    }),
  ),
);

export const gatePass: Rows<'gatePass'> = passes.flatMap(({ type, levels, step, free, bought }) =>
  series(1, levels, level => ({
    id: 1000 * type + level,
    type,
    period: 1,
    progress: step * level,
    rewardNormal: [free(level)],
    rewardLuxury: bought(level),
  })),
);
