import { EHomeSecretPointType as Kind, EQualityType as Quality, EHeadResType as Res } from '#enums';
import type { Rows } from '../compiler/Feature';
import { campTicket, Item, spiritBody } from '../ids';
import { costs } from '../shop/prices';
import { goods, HOUR, resource, type Thing } from '../write';
import { Sap } from './secretItems';

interface Place {
  readonly name: string;
  readonly desc: string;
  readonly price: number;
  readonly minQuality: Quality;
  readonly recommendQuality: Quality;
  /** What good company can add, in 1/10000. */
  readonly mostRate: number;
  /** Signs as below; neighbours in a row or column are joined. */
  readonly map: readonly string[];
}

/** Nobody has found its entrance yet: it is only announced, on the card behind the last of them. */
const heardOf = {
  name: '云上旧圃',
  desc: '听说产会飞的萝卜。入口也会飞，还没有人追上。',
  price: 30_000,
  minQuality: Quality.LONGMEN,
  recommendQuality: Quality.YUANYING,
  mostRate: 6000,
};

const signs: Readonly<Record<string, Kind>> = {
  B: Kind.BORN,
  o: Kind.EMPTY,
  G: Kind.GENERAL_EXPLORE,
  R: Kind.RELIC,
  C: Kind.CAVERN,
  w: Kind.WZ_EXPLORE,
  d: Kind.DT_EXPLORE,
  r: Kind.RU_EXPLORE,
  c: Kind.CHAN_EXPLORE,
  x: Kind.XIAN_HUANG_EXPLORE,
};

const places: readonly Place[] = [
  {
    name: '后山菜园',
    desc: '产雷击木与灵犀露。萝卜自己会走，请勿追赶。',
    price: 100,
    minQuality: Quality.NINGQI,
    recommendQuality: Quality.ZHUHUN,
    mostRate: 3000,
    map: ['R.oGo', 'oGo.w', '..o.o', 'BoCoR', 'o...G', 'GocoR'],
  },
  {
    name: '倒悬潭',
    desc: '产雷击木与合道手札。水在上面，进去请撑伞。',
    price: 3000,
    minQuality: Quality.ZHUHUN,
    recommendQuality: Quality.GUANHAI,
    mostRate: 4000,
    map: ['RoGoC.', '..o.oR', 'Gowod.', 'o...oG', 'BoGoo.', '..o.rR', 'RocoC.'],
  },
  {
    name: '旧天门',
    desc: '产雷击木与灵犀果。门还在，墙已经没有了，大家仍从门走。',
    price: 12_000,
    minQuality: Quality.DONGFU,
    recommendQuality: Quality.JINDAN,
    mostRate: 5000,
    map: ['RoGoxoR', 'o.o.o.o', 'GowoCor', 'o.o.o.o', 'BoGoRoG', 'o.o.o.o', 'docoGoC', 'R.o.o.R'],
  },
];

const Field = { width: 170, height: 160 };

/** Fields by their rows and columns; a place has room for nine in each. */
const idOf = (row: number, column: number) => 10 * (row + 1) + column + 1;

const special: Partial<Record<Kind, Thing>> = {
  [Kind.WZ_EXPLORE]: goods(campTicket(1)),
  [Kind.CHAN_EXPLORE]: goods(campTicket(2)),
  [Kind.DT_EXPLORE]: goods(campTicket(3)),
  [Kind.RU_EXPLORE]: goods(campTicket(4)),
  [Kind.XIAN_HUANG_EXPLORE]: goods(campTicket(5)),
};

/** Better the deeper one goes. */
function rewardOf(kind: Kind, depth: number): Thing[] {
  if (kind === Kind.BORN || kind === Kind.EMPTY || kind === Kind.CAVERN) return [];
  // Relics pay at once, so they alone may hold resources: what explorers gather can only be items.
  if (kind === Kind.RELIC)
    return [
      goods(Sap.FRUIT, 4 * depth),
      resource(Res.HE_DAO_JING_HUA, 40 * depth),
      resource(Res.HE_DAO_JING_YUAN, depth),
      goods(spiritBody(0, 4 + depth)),
    ];
  const found = [goods(Item.SPIRIT_TIMBER, 1000 * depth), goods(Item.ART_NOTES, 4 * depth), goods(Sap.DEW, 20 * depth)];
  return special[kind] ? [special[kind], ...found] : found;
}

const hoursOf = (kind: Kind) => {
  if (kind === Kind.GENERAL_EXPLORE) return 2;
  return special[kind] ? 4 : 0;
};

const pointsOf = ({ map }: Place, i: number) => {
  const kindAt = (row: number, column: number) => signs[map[row]?.[column]];
  return map.flatMap((line, row) =>
    [...line].flatMap((_, column) => {
      const pointType = kindAt(row, column);
      if (!pointType) return [];
      const around = [
        [row, column - 1],
        [row, column + 1],
        [row - 1, column],
        [row + 1, column],
      ] as const;
      return [
        {
          pointId: idOf(row, column),
          mapType: i + 1,
          pos: { x: Field.width * column, y: Field.height * row },
          pointType,
          connectPoint: around.filter(([r, c]) => kindAt(r, c)).map(([r, c]) => idOf(r, c)),
          reward: rewardOf(pointType, i + 1),
          time: hoursOf(pointType) * HOUR,
        },
      ];
    }),
  );
};

export const homeSecretPlaceMap = {
  map: [...places, heardOf].map(({ name, desc, price, minQuality, recommendQuality, mostRate }, i) => ({
    mapId: i + 1,
    mapType: Math.min(i + 1, places.length),
    cost: [goods(Item.SPIRIT_TIMBER, price), goods(Item.SPIRIT_ROCK, price)],
    resetCount: 2,
    unlockCount: i,
    rate: `0_${mostRate}`,
    recommendQuality,
    minQuality,
    name,
    desc,
  })),
  point: places.flatMap(pointsOf),
} satisfies Rows<'homeSecretPlaceMap'>;

export const secretPlaceConstants = {
  'secret.place.one.key.cost': costs(30),
  'secret.place.rate': 0,
  'goods.add.type': Item.SPIRIT_TIMBER,
};
