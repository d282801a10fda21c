import { itemPicture } from '#art/things/itemPicture';
import { Garrison, type Npc } from '#content/bosses/foes';
import type { Row, Rows } from '#content/compiler/Feature';
import { Item, stageId } from '#content/ids';
import { lastStage } from '#content/stage/pace';
import { goods, resource, rounded, type Thing } from '#content/write';
import {
  EAttributeType as Attr,
  EEndlessTowerLayerType as Kind,
  EEndlessTowerOperationType as Operation,
  EHeadResType as Res,
  EEndlessTowerLayerSignType as Sign,
} from '#enums';
import { lastLevel } from './grades';
import { lessons, type Storey } from './lessons';
import { letterAt, letterOf } from './letters';
import { companionsAt, depthOf, garrisonOf, peopleAt, teamPower } from './people';
import { recruitAt } from './recruits';

type Layer = Row<'endlessTower'>;

const LayersPerLevel = 7;

/** The five layers between the entry and the boss. The player chooses the order: what helps comes before what hurts. */
const { BATTLE, EQUIP, BUFF, LUCKY, RECRUIT, REWARD, PROP } = Kind;
const plans: readonly (readonly Kind[])[] = [
  [BATTLE, EQUIP, BATTLE, BUFF, BATTLE],
  [EQUIP, BATTLE, RECRUIT, BATTLE, PROP],
  [BATTLE, LUCKY, BATTLE, EQUIP, BATTLE],
  [BUFF, BATTLE, PROP, BATTLE, EQUIP],
  [BATTLE, REWARD, BATTLE, BUFF, BATTLE],
];

/** What former climbers left on the stairs. */
const leftovers: readonly (readonly [name: string, picture: number])[] = [
  ['半壶凉茶', itemPicture('coldTea')],
  ['会骂人的铜铃', itemPicture('cursingBell')],
  ['忘了还的伞', itemPicture('borrowedUmbrella')],
  ['登塔人的拐杖', itemPicture('climbersStick')],
  ['邻居的梯子', itemPicture('borrowedLadder')],
  ['一袋风', itemPicture('bagOfWind')],
  ['借来的胆子', itemPicture('borrowedCourage')],
  ['旧门票', itemPicture('oldTicket')],
  ['多出来的一级台阶', itemPicture('spareStep')],
  ['第九十九盏灯笼', itemPicture('lastLantern')],
];

const prizes: readonly ((level: number) => Thing)[] = [
  level => resource(Res.LING_SHI, 30 + 2 * level),
  level => goods(Item.TOWER_TICKET, 1 + Math.floor(level / 30)),
  level => goods(Item.HARDENING_STONE, 10 + level),
];

/** What a find adds to the team, and how many finds luck is worth. */
const FindShare = 0.01;
const LuckyFinds = 2;
/** What any other layer adds. */
const StepShare = 0.001;
/** Power that each kind of layer asks for, as a share of what a player should have by then. */
const Asked = { FIND: 0.7, COMPANY: 0.8, IN_LESSONS: 0.3 } as const;

/** What a tower level expects and gives. */
interface Level {
  readonly level: number;
  /** From the entry up to the layer below the boss. */
  readonly plan: readonly Storey[];
  /** Power of the team by itself, and with all that the tower has given it. */
  readonly own: number;
  readonly expected: number;
  /** Power that a find brings. */
  readonly find: number;
  readonly step: number;
}

/** Power that a layer adds. */
function gainOn({ find, step }: Level, storey: Storey): number {
  if (storey === LUCKY) return LuckyFinds * find;
  return storey === EQUIP || storey === BUFF ? find : step;
}

const bonusAfter = (at: Level): number =>
  at.plan.reduce((sum, storey) => sum + gainOn(at, storey), at.expected - at.own);

/** What the tower has given below counts for every level above. */
function allLevels(): Level[] {
  const levels: Level[] = [];
  for (let level = 1; level <= lastLevel; level++) {
    const below = levels.at(-1);
    const own = teamPower(depthOf(level));
    const expected = own + (below ? bonusAfter(below) : 0);
    const plan = lessons[level - 1]?.plan ?? [BATTLE, ...plans[level % plans.length]];
    levels.push({ level, plan, own, expected, find: rounded(FindShare * own), step: Math.ceil(StepShare * own) });
  }
  return levels;
}

const levels = allLevels();

const adding = (power: number, attr = { id: Attr.FORCE, value: power }): Layer => ({
  operation: Operation.ADD,
  attrPower: power,
  attr: [attr],
});

/**
 * What a layer below the boss holds, apart from its guards. Whoever is strong enough takes it without fighting them,
 * unless the layer is a battle.
 */
function holdingOf(at: Level, storey: Storey, place: number): Layer {
  const { level, expected } = at;
  const gain = gainOn(at, storey);
  const due = expected * (lessons[level - 1] ? Asked.IN_LESSONS : 1);
  const asks = (layerType: Kind, share: number) => ({ layerType, monsterPower: rounded(due * share) });
  const prize = (reward: Thing) => ({ ...asks(PROP, Asked.FIND), ...adding(gain), reward });
  const company = (kind: Kind, monster: number[]) => ({
    ...asks(kind, Asked.COMPANY),
    ...adding(gain),
    monster,
    bossIndex: 0,
  });
  const [des, image] = leftovers[(3 * level + place) % leftovers.length];
  if (typeof storey === 'object') return prize(storey);
  switch (storey) {
    case EQUIP:
      return { ...asks(EQUIP, Asked.FIND), ...adding(gain), des, image };
    case BUFF:
      return { ...asks(BUFF, Asked.FIND), ...adding(gain, { id: Attr.BLOOD, value: 10 * gain }) };
    case LUCKY:
      return { ...asks(LUCKY, Asked.FIND), ...adding(gain) };
    case RECRUIT:
      return company(
        RECRUIT,
        companionsAt(level).map(({ id }) => id),
      );
    case REWARD:
      return { ...company(REWARD, [letterAt(level)]), image: itemPicture('towerLetter') };
    case PROP:
      return prize(prizes[level % prizes.length](level));
    default:
      return adding(gain);
  }
}

function fightOf(garrison: Garrison, place: number, hasBoss = false): Layer {
  const { npc, bossIndex, power } = garrison.lineUp(place, hasBoss);
  // Without a boss somebody in the middle is shown.
  return { layerType: BATTLE, monster: npc, bossIndex: bossIndex || 2, monsterPower: power };
}

/** From the second part on every tenth level waits for a stage of the road. */
const StageAsked = 1;
const conditionOf = (level: number) =>
  level % 10 === 1 && level > 1 ? `${StageAsked}_${Math.min(stageId(2, 1) + level, lastStage)}` : undefined;

const garrisonAt = ({ level, own, expected }: Level) =>
  new Garrison(peopleAt(level), depthOf(level), garrisonOf(level), (lessons[level - 1]?.share ?? 1) * (expected / own));

function rowsOf(at: Level): Layer[] {
  const { level, plan } = at;
  const garrison = garrisonAt(at);
  const [entry, ...between] = plan.map((storey, i) => ({
    ...fightOf(garrison, i + 1),
    ...holdingOf(at, storey, i + 1),
  }));
  const layers: Layer[] = [
    { ...entry, layerSign: Sign.INIT, condition: conditionOf(level), recruitId: recruitAt.get(level) },
    ...between,
    { ...fightOf(garrison, LayersPerLevel, true), layerSign: Sign.BOSS },
  ];
  return layers.map((layer, i) => ({
    id: LayersPerLevel * (level - 1) + i + 1,
    level,
    showLayer: i + 1,
    ...layer,
  }));
}

export const endlessTower: Rows<'endlessTower'> = levels.flatMap(rowsOf);

export const towerPeople: Rows<'npcInstance'> = levels.flatMap((at): readonly Npc[] => [
  ...garrisonAt(at).npcs,
  ...(at.plan.includes(RECRUIT) ? companionsAt(at.level) : []),
]);

export const letters = levels.filter(({ plan }) => plan.includes(REWARD)).map(({ level }) => letterOf(level));
