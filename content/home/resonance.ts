import {
  EAttributeType as Attr,
  ECampType as Camp,
  EGeniusType as Genius,
  EHomeGodResonanceType as Kind,
} from '#enums';
import { isEquallyCamp } from '#roles/rules/camps';
import type { Row, Rows } from '../compiler/Feature';
import { goods, rounded, series } from '../write';
import { insightOf, pupils } from './secretInsights';
import { Sap } from './secretItems';

type Point = Row<'homeGodResonanceMap'> & { pointId: number };

/** Where the branches of the tree begin; the game knows both numbers. */
const Root = { ALL: 1, FAIRY: 0 } as const;

interface Branch {
  readonly camp: Camp;
  /** Towards where it grows, and which way its twigs point. */
  readonly along: readonly [x: number, y: number];
  readonly across: readonly [x: number, y: number];
  /** Offset that the game subtracts before it draws a point. */
  readonly moved: readonly [x: number, y: number];
  readonly root: number;
  /** Where the root stands. */
  readonly from?: readonly [x: number, y: number];
}

const FairyGround = [1600, 0] as const;

const branches: readonly Branch[] = [
  { camp: Camp.WARRIOR, along: [0, -1], across: [1, 0], moved: [50, 0], root: Root.ALL },
  { camp: Camp.ZEN, along: [0, 1], across: [-1, 0], moved: [50, 850], root: Root.ALL },
  { camp: Camp.TAOISM, along: [-1, 0], across: [0, -1], moved: [0, 425], root: Root.ALL },
  { camp: Camp.CONFUCIANIST, along: [1, 0], across: [0, 1], moved: [100, 425], root: Root.ALL },
  { camp: Camp.FAIRY_EMPEROR, along: [0, -1], across: [1, 0], moved: [0, 0], root: Root.FAIRY, from: FairyGround },
];

interface Gain {
  readonly kind: Kind;
  readonly levels: number;
  readonly attributes: readonly (readonly [Attr, perLevel: number])[];
}

/** From the root outwards. */
const trunk: readonly Gain[] = [
  { kind: Kind.BASE_HP, levels: 10, attributes: [[Attr.BLOOD, 200]] },
  { kind: Kind.BASE_ATTACK, levels: 10, attributes: [[Attr.FORCE, 30]] },
  { kind: Kind.BASE_HP, levels: 15, attributes: [[Attr.BLOOD, 400]] },
  { kind: Kind.BASE_ATTACK, levels: 15, attributes: [[Attr.FORCE, 60]] },
  { kind: Kind.HIGH_HP, levels: 10, attributes: [[Attr.BLOOD_PERCE_PERCENT, 50]] },
  { kind: Kind.HIGH_ATTACK, levels: 10, attributes: [[Attr.FORCE_PERCE_PERCENT, 50]] },
  {
    kind: Kind.CAMP_RESTRAIN,
    levels: 10,
    attributes: [
      [Attr.HARMFUL_BUFF_HIT_PC, 30],
      [Attr.RESTRAIN_HURT_ADD_PC, 50],
    ],
  },
];

const Pace = 140;
const Twig = 120;

/** The first trunk point from which a role's twig grows. */
const FirstTwig = 2;
const priceOfSkill: Partial<Record<Genius, number>> = {
  [Genius.JIA]: 40,
  [Genius.CHAO_JIA]: 100,
  [Genius.CHAO_CHAO_JIA]: 200,
};

const place = ({ along, across, moved, from = [0, 0] }: Branch, steps: number, side = 0) => ({
  x: from[0] + Pace * steps * along[0] + Twig * side * across[0] + moved[0],
  y: from[1] + Pace * steps * along[1] + Twig * side * across[1] + moved[1],
});

const levelsOf = ({ kind, levels, attributes }: Gain, depth: number) =>
  series(1, levels, level => ({
    pointType: kind,
    level,
    cost: [goods(Sap.DEW, rounded(5 * (depth + 1) * 1.2 ** (level - 1)))],
    attr: attributes.map(([id, perLevel]) => ({ id, value: perLevel * level })),
  }));

function pointsOf(branch: Branch): Point[] {
  const { camp, root } = branch;
  const first = 100 * camp;
  const people = pupils.filter(role => isEquallyCamp(camp, role.camp));
  const stem = trunk.map(
    (gain, i): Point => ({
      pointId: first + i,
      campType: camp,
      pos: place(branch, i + 1),
      connectPoint: [i === 0 ? root : first + i - 1],
      attrType: gain.attributes[0][0],
      levelLimit: gain.levels,
      pointType: gain.kind,
      levels: levelsOf(gain, i),
    }),
  );
  // Twigs grow by turns on both sides.
  const twigs = people.map(({ id, genius }, i): Point => {
    const joint = FirstTwig + Math.floor(i / 2);
    return {
      pointId: first + 50 + i,
      campType: camp,
      pos: place(branch, joint + 1, i % 2 === 0 ? 1 : -1),
      connectPoint: [first + joint],
      levelLimit: 1,
      skillCost: [goods(Sap.FRUIT, priceOfSkill[genius]!)],
      roleId: id,
      skill: insightOf(id),
      pointType: Kind.ROLE_SKILL,
    };
  });
  return [...stem, ...twigs];
}

const roots: readonly Point[] = [
  {
    pointId: Root.FAIRY,
    campType: Camp.FAIRY_EMPEROR,
    pos: { x: FairyGround[0], y: FairyGround[1] },
    pointType: Kind.XI_HUANG_BORN,
  },
  // Drawn 50 to the right and 425 further down than it stands.
  { pointId: Root.ALL, pos: { x: 50, y: 425 }, pointType: Kind.SIXI_BORN },
];

const points = [...roots, ...branches.flatMap(pointsOf)];

/** Lists each connection at both of its points. */
export const homeGodResonanceMap: Rows<'homeGodResonanceMap'> = points.map(point => ({
  ...point,
  connectPoint: [
    ...(point.connectPoint ?? []),
    ...points.filter(({ connectPoint = [] }) => connectPoint.includes(point.pointId)).map(({ pointId }) => pointId),
  ],
}));

export const resonanceConstants = {
  // So many skills of roles are open: so many levels of their camp does the next one take.
  'resonance.role.level.s': '1_10|2_25|3_45',
  'resonance.role.level.s.plus': '1_20|2_40|3_60|4_75',
  // Power that is shown for one point of each attribute.
  'resonance.fake.power': [
    [Attr.BLOOD, 0.1],
    [Attr.FORCE, 1],
    [Attr.HARMFUL_BUFF_HIT_PC, 0.5],
    [Attr.BLOOD_PERCE_PERCENT, 0.1],
    [Attr.FORCE_PERCE_PERCENT, 0.1],
  ]
    .map(([id, share]) => `${id}_${share}`)
    .join('|'),
};
