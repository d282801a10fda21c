import type { Rows } from '../compiler/Feature';
import { rounded, series } from '../write';

const Highest = 10;

export const league: Rows<'league'> = series(1, Highest, level => ({
  level,
  needExp: level === 1 ? 0 : rounded(20_000 * 1.6 ** (level - 2)),
  memberLimit: 60 + 10 * level,
  deputies: 1 + Math.floor(level / 4),
  edlers: 4 + level,
  boomMax: 20_000 + 5000 * level,
  boomMaintenance: 2000 + 800 * level,
  dailyMaxExp: 5000 * level,
}));
