import { itemPicture } from '#art/icons/itemKinds';
import type { Row, Rows } from '#content/compiler/Feature';
import { firstId } from '#content/ids';

/** The game looks up the events of every map of the journey under this one. */
const EventMap = 101;

/** What can stand on a map of the journey. An object names its event and its look by these numbers. */
export const Spot = {
  FIGHT: 1,
  COMPANION: 2,
  CHEST: 3,
  SPRING: 4,
  LAMP: 5,
  BRIDGE: 6,
  SIGN: 7,
  GATE: 8,
  LEVER: 9,
} as const;

interface SpotIdea {
  readonly spot: number;
  /** What happens there, as map events write it. */
  readonly action: string;
  /** Number and handler by which the game treats a touch; fights have theirs from the campaign. */
  readonly func?: readonly [id: number, name: string, unreachable?: string];
  readonly title: string;
  readonly desc: string;
  /** Before and after. */
  readonly pictures: readonly number[];
}

const spots: readonly SpotIdea[] = [
  {
    spot: Spot.FIGHT,
    action: '开战',
    title: '拦路的人',
    desc: '他记得这个人。那天也是这样站着。',
    pictures: [itemPicture('pole', 0)],
  },
  {
    spot: Spot.COMPANION,
    action: '同行',
    func: [83, 'assistRole'],
    title: '过路人',
    desc: '同走一段，不问来处。',
    pictures: [itemPicture('treasure', 4)],
  },
  {
    spot: Spot.CHEST,
    action: '开启宝匣',
    func: [77, 'openMapBox'],
    title: '旧木匣',
    desc: '匣上落着三百年的灰，锁是新的。',
    pictures: [itemPicture('box', 0), itemPicture('box', 3)],
  },
  {
    spot: Spot.SPRING,
    action: '饮泉',
    func: [79, 'restoreBlood'],
    title: '山泉',
    desc: '喝一口，伤口会想起自己没受过伤。',
    pictures: [itemPicture('bottle', 1)],
  },
  {
    spot: Spot.LAMP,
    action: '续灯',
    func: [81, 'revive'],
    title: '路边灯',
    desc: '添一点油，倒下的人会循着光回来。',
    pictures: [itemPicture('treasure', 3)],
  },
  {
    spot: Spot.BRIDGE,
    action: '搭桥',
    func: [78, 'buildTile', '桥板在对岸，手短了一些'],
    title: '断桥',
    desc: '木板都在，只是各躺各的。',
    pictures: [itemPicture('pole', 4)],
  },
  {
    spot: Spot.SIGN,
    action: '看路牌',
    func: [82, 'roleHelp'],
    title: '路牌',
    desc: '字迹是他自己的，内容他不记得写过。',
    pictures: [itemPicture('scroll', 0)],
  },
  {
    spot: Spot.GATE,
    action: '踏入旧梦',
    func: [87, 'switchMap'],
    title: '旧梦',
    desc: '往前一步，是另一个下午。',
    pictures: [itemPicture('essence', 4)],
  },
  {
    spot: Spot.LEVER,
    action: '推开石门',
    func: [88, 'obstacleTile'],
    title: '石门',
    desc: '门不重，重的是门后面的事。',
    pictures: [itemPicture('ore', 1), itemPicture('ore', 0)],
  },
];

export const scriptFunc: Rows<'scriptFunc'> = spots.flatMap(({ action, func }): Row<'scriptFunc'>[] =>
  func ? [{ key: action, funcId: func[0], funcName: func[1], funcParam: func[2] }] : [],
);

export const mapEvent: Rows<'mapEvent'> = spots.map(({ spot, action }) => ({
  key: `${EventMap}.${spot}`,
  funcDesc: [`${action}()`],
}));

const PICTURE = 3;

export const mapResources: Rows<'mapResources'> = spots.map(({ spot, title, desc, pictures }) => ({
  id: firstId.era + spot,
  type: PICTURE,
  resourcesId: pictures.join('|'),
  scaling: 100,
  titleName: title,
  desc,
}));
