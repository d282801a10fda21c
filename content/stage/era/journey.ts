/** What the first keeper lived through, three hundred years ago: the man who blew out the lamps. */
export interface Station {
  readonly name: string;
  readonly desc: string;
  /** Those who stood in his way: roles in front and behind, and the one that he remembers. */
  readonly front: readonly number[];
  readonly back: readonly number[];
  readonly boss: number;
}

export const stations: readonly Station[] = [
  {
    name: '点灯夜',
    desc: '三百二十年前，一个没人要的差事贴在山门上：守灯，包饭。他揭了告示，因为饿。',
    front: [2102, 2103],
    back: [2101, 2104],
    boss: 2001,
  },
  {
    name: '借火的人',
    desc: '第一个来借火的是位剑客，借完就飞走了。他很高兴，在账上写：某年某月，送走一位。',
    front: [2103, 2106],
    back: [2105, 2108],
    boss: 2002,
  },
  {
    name: '山下的秋天',
    desc: '他下山买油，村口的孩子叫他爷爷。上个月叫的还是叔叔。',
    front: [2107, 2106],
    back: [2104, 2105],
    boss: 2003,
  },
  {
    name: '对不上的账',
    desc: '送走一位，村里少一年。他把账本翻了三遍，加法没有错，错的是别的东西。',
    front: [2109, 2111],
    back: [2112, 2110],
    boss: 2008,
  },
  {
    name: '第九盏',
    desc: '他去问仙人们。仙人们说，人间的一年，抵不上天上一盏茶。茶很香，他没有喝。',
    front: [2109, 2113],
    back: [2114, 2112],
    boss: 2009,
  },
  {
    name: '一口气',
    desc: '九盏灯，一口气。吹完他坐了很久，天一直没亮，山下却有鸡叫了。',
    front: [2113, 2111],
    back: [2114, 2114],
    boss: 2010,
  },
];
