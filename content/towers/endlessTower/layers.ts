import { itemPicture } from '#art/icons/itemKinds';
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
import { letterAt } from './letters';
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
  ['半壶凉茶', itemPicture('bottle', 2)],
  ['会骂人的铜铃', itemPicture('treasure', 1)],
  ['忘了还的伞', itemPicture('treasure', 4)],
  ['登塔人的拐杖', itemPicture('pole', 3)],
  ['邻居的梯子', itemPicture('pole', 4)],
  ['一袋风', itemPicture('box', 7)],
  ['借来的胆子', itemPicture('trophy', 4)],
  ['旧门票', itemPicture('talisman', 4)],
  ['多出来的一级台阶', itemPicture('ore', 1)],
  ['第九十九盏灯笼', itemPicture('treasure', 3)],
];

const prizes: readonly ((level: number) => Thing)[] = [
  level => resource(Res.LING_SHI, 30 + 2 * level),
  level => goods(Item.TOWER_TICKET, 1 + Math.floor(level / 30)),
  level => goods(Item.HARDENING_STONE, 10 + level),
];

/** What a find adds to the team, and what luck makes of all that the tower has given so far. */
const FindShare = 0.01;
const LuckyFactor = 10500;
/** What each kind of layer asks for, beside the power that a player should have by then. */
const Asked = { FIND: 0.7, COMPANY: 0.8 } as const;

/** What a tower level expects and gives. */
interface Level {
  readonly level: number;
  readonly plan: readonly Kind[];
  /** Power of the team by itself, and with all that the tower has given it. */
  readonly own: number;
  readonly expected: number;
  /** Power that a find brings. */
  readonly find: number;
}

function bonusAfter({ plan, own, expected, find }: Level): number {
  const finds = plan.filter(kind => kind === EQUIP || kind === BUFF).length;
  const bonus = expected - own + finds * find;
  return plan.includes(LUCKY) ? (bonus * LuckyFactor) / 10000 : bonus;
}

/** What the tower has given below counts for every level above. */
function allLevels(): Level[] {
  const levels: Level[] = [];
  for (let level = 1; level <= lastLevel; level++) {
    const below = levels.at(-1);
    const own = teamPower(depthOf(level));
    const expected = own + (below ? bonusAfter(below) : 0);
    levels.push({ level, plan: plans[level % plans.length], own, expected, find: rounded(FindShare * own) });
  }
  return levels;
}

const levels = allLevels();

/** A layer that is taken without a fight by whoever is strong enough. */
function findOf({ level, expected, find }: Level, kind: Kind, place: number): Layer {
  const asks = (share: number) => ({ layerType: kind, monsterPower: rounded(expected * share) });
  const adds = { ...asks(Asked.FIND), operation: Operation.ADD, attrPower: find };
  const [des, image] = leftovers[(3 * level + place) % leftovers.length];
  switch (kind) {
    case EQUIP:
      return { ...adds, des, image, attr: [{ id: Attr.FORCE, value: find }] };
    case BUFF:
      return { ...adds, attr: [{ id: Attr.BLOOD, value: 10 * find }] };
    case LUCKY:
      return { ...asks(Asked.FIND), operation: Operation.MULTIPLY, attrPower: LuckyFactor };
    case RECRUIT:
      return { ...asks(Asked.COMPANY), monster: companionsAt(level).map(({ id }) => id) };
    case REWARD:
      return { ...asks(Asked.COMPANY), monster: [letterAt(level)], image: itemPicture('scroll', 5) };
    default:
      return { ...asks(Asked.FIND), reward: prizes[level % prizes.length](level) };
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
  new Garrison(peopleAt(level), depthOf(level), garrisonOf(level), expected / own);

function rowsOf(at: Level): Layer[] {
  const { level, plan } = at;
  const garrison = garrisonAt(at);
  const layers: Layer[] = [
    { ...fightOf(garrison, 1), layerSign: Sign.INIT, condition: conditionOf(level), recruitId: recruitAt.get(level) },
    ...plan.map((kind, i) => (kind === BATTLE ? fightOf(garrison, i + 2) : findOf(at, kind, i + 2))),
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
