// Written alike in simplified and traditional script.
const FAMILY = '白 江 沐 林 石 秋 莫 柳 李 周 徐 沈 高 景 洛 端木 上官 司空'.split(' ');
const FIRST = [...'清元明若子天星寒青玄'];
const SECOND = [...'月山羽霜雪竹松川真心衣水舟墨弦歌'];
/** Shares no factor with the number of names, so that neighbours get names far apart. */
const STEP = 1009;

/** A robot has a number for a name: the same number always gives the same display name. */
export function RobotRandomName(number: number): string {
  const total = FAMILY.length * FIRST.length * SECOND.length;
  const index = ((Math.abs(Math.trunc(number) || 0) % total) * STEP) % total;
  const family = FAMILY[index % FAMILY.length];
  const rest = Math.floor(index / FAMILY.length);
  return family + FIRST[rest % FIRST.length] + SECOND[Math.floor(rest / FIRST.length)];
}
