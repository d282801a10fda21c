import { type Cast, Garrison } from '../bosses/foes';
import type { Rows } from '../compiler/Feature';
import { firstId } from '../ids';
import { Title } from '../social/rank/titles';

interface Seat {
  readonly name: string;
  readonly introduce: string;
  readonly title: number;
  /** Who sits there until somebody comes. */
  readonly cast: Cast;
}

const people = (boss: number, front: readonly number[], back: readonly number[]): Cast => ({ boss, front, back });

/** One above, two below it, and three that carry them. */
const seats: readonly Seat[] = [
  {
    name: '天席',
    introduce: '最高的一张。坐上去看得见九盏灯，也看得见谁在下面排队。',
    title: Title.HEAVEN,
    cast: people(1031, [1011, 1001, 1035], [1021, 1022, 1012]),
  },
  {
    name: '日席',
    introduce: '白天暖和。坐久了会晒黑一边。',
    title: Title.EARTH,
    cast: people(1001, [1002, 1006, 1003], [1007, 1005, 1009]),
  },
  {
    name: '月席',
    introduce: '初一没有椅面，十五最宽敞。',
    title: Title.EARTH,
    cast: people(1021, [1026, 1029, 1030], [1022, 1024, 1023]),
  },
  {
    name: '山席',
    introduce: '石头凿的，冬天请自备坐垫。',
    title: Title.GUARD,
    cast: people(1011, [1016, 1013, 1020], [1012, 1015, 1014]),
  },
  {
    name: '河席',
    introduce: '会自己挪，每年往东三尺。',
    title: Title.GUARD,
    cast: people(1032, [1035, 1040, 1037], [1034, 1033, 1036]),
  },
  {
    name: '人席',
    introduce: '一条长凳，谁累了都坐过。',
    title: Title.GUARD,
    cast: people(1037, [1010, 1020, 1040], [1039, 1019, 1030]),
  },
];

/** The lowest seats can be won soon after they open, the highest near the road's end. */
const Highest = 86;
const DepthPerRow = 21;
/** The row of the pyramid that a seat stands in, from the top. */
const rowOf = (seat: number) => (seat === 1 ? 0 : seat <= 3 ? 1 : 2);

const sitters = seats.map(
  ({ cast }, i) => new Garrison(firstId.arena + 10 * (i + 1), Highest - DepthPerRow * rowOf(i + 1), cast),
);

export const heavenEarthGroup: Rows<'heavenEarthGroup'> = seats.map(({ name, introduce, title }, i) => ({
  id: i + 1,
  rank: rowOf(i + 1) + 1,
  name,
  introduce,
  title,
}));

export const heavenEarth: Rows<'heavenEarth'> = sitters.map((garrison, i) => {
  const { npc, bossIndex } = garrison.lineUp(0, true);
  return { id: i + 1, group: i + 1, npc, bossIndex };
});

export const sittingPeople: Rows<'npcInstance'> = sitters.flatMap(({ npcs }) => npcs);
