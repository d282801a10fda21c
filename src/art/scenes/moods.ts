/** The light of a scene: its sky from above to the horizon, and the ink of its far, middle and near mountains. */
export interface Mood {
  readonly sky: readonly number[];
  readonly ink: readonly [far: number, middle: number, near: number];
  readonly disc: number;
  readonly ground: readonly [number, number];
  readonly mist: number;
  readonly pine: number;
  /** The curls of its clouds. */
  readonly line: number;
}

export const moods = {
  dawn: {
    sky: [0xc9d4d1, 0xe6e3d3, 0xf6ead0, 0xefe3cc],
    ink: [0x7ba3a6, 0x3f7478, 0x1d3a41],
    disc: 0xdd6a4b,
    ground: [0xe2d5b6, 0xc0ad84],
    mist: 0xffffff,
    pine: 0x2f4a3f,
    line: 0xc98a5a,
  },
  spring: {
    sky: [0xbfd9d6, 0xd9e8d9, 0xeef0da, 0xe4ead2],
    ink: [0x6fa9a6, 0x3c8379, 0x1f4f55],
    disc: 0xffdf9a,
    ground: [0xd3dcb9, 0x9db389],
    mist: 0xfdfff8,
    pine: 0x34604a,
    line: 0x5f9a86,
  },
  autumn: {
    sky: [0xe0cdb4, 0xf0dcb8, 0xf6e2b8, 0xeed3a6],
    ink: [0xb39a7c, 0x8a6242, 0x4a2f22],
    disc: 0xd2573f,
    ground: [0xe4c99c, 0xb98d5a],
    mist: 0xfff6e4,
    pine: 0x9a4a26,
    line: 0xb8763c,
  },
  snow: {
    sky: [0xb8c9d6, 0xd6e0e6, 0xeef1f0, 0xe4eaec],
    ink: [0x9db2c0, 0x64839a, 0x2d465a],
    disc: 0xffffff,
    ground: [0xf1f4f4, 0xc3d0d8],
    mist: 0xffffff,
    pine: 0x4f6a76,
    line: 0x7f9db2,
  },
  night: {
    sky: [0x16242f, 0x24404d, 0x3d6068, 0x58787a],
    ink: [0x3a5c66, 0x24434e, 0x0f1f28],
    disc: 0xf8efd2,
    ground: [0x4d676a, 0x2a4147],
    mist: 0xa9c4c6,
    pine: 0x142a2c,
    line: 0xc8d8c8,
  },
  fire: {
    sky: [0x3a1a1a, 0x6e2c22, 0xb65a35, 0xe0985a],
    ink: [0x8d4a35, 0x5a2a22, 0x2a1414],
    disc: 0xffd08a,
    ground: [0x9a6046, 0x53302a],
    mist: 0xf2b98a,
    pine: 0x2a1a16,
    line: 0x8a3a22,
  },
  spirit: {
    sky: [0x5b5580, 0x8d80ac, 0xc7b3cc, 0xe8d6d8],
    ink: [0x8c7fa8, 0x5c5286, 0x2c2850],
    disc: 0xfff0f4,
    ground: [0xd4c4d6, 0x9c8ab0],
    mist: 0xf8eefa,
    pine: 0x3b3560,
    line: 0x8a70ac,
  },
} satisfies Record<string, Mood>;

export type MoodName = keyof typeof moods;
export const moodNames = Object.keys(moods) as MoodName[];
