import { EAttributeType as Attr, ECampAttributeType as Type } from '#enums';
import type { Rows } from '../compiler/Feature';

const both = (percent: number) =>
  [Attr.BLOOD_PERCE_PERCENT, Attr.FORCE_PERCE_PERCENT].map(id => ({ id, value: 100 * percent }));

const ofOne = '{0}名同派侠客并肩上阵';
const ofTwo = '{0}名同派侠客，另有{1}名来自另一派';

/** The stronger bonus has the higher id: it is the one that counts. */
const normal: readonly (readonly [same: number, other: number, percent: number])[] = [
  [3, 0, 6],
  [3, 2, 9],
  [4, 0, 12],
  [3, 3, 14],
  [4, 2, 16],
  [5, 0, 18],
  [6, 0, 24],
];

export const campAttribute: Rows<'campAttribute'> = [
  ...normal.map(([samecamp, othercamp, percent], i) => ({
    id: i + 1,
    type: Type.NORMAL,
    samecamp,
    othercamp,
    attribute: both(percent),
    details: othercamp > 0 ? ofTwo : ofOne,
    sort: i + 1,
  })),
  ...[1, 2, 3].map(samecamp => ({
    id: 100 + samecamp,
    type: Type.EMPEROR,
    samecamp,
    attribute: [{ id: Attr.FINAL_HURT_ADD_PC, value: 200 * samecamp }],
    details: '皇者自成一派，不计入同派之数；人数越多，威势越盛',
  })),
];
