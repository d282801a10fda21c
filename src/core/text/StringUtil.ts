/** Divides by the highest power of `base` that fits. */
function shorten(value: number, base: number, units: readonly string[], decimals: number): string {
  if (!(value >= base)) return String(value);
  let power = 0;
  while (value >= base ** (power + 1) && power < units.length) power++;
  return (value / base ** power).toFixed(decimals) + units[power - 1];
}

/** Characters with a code above `limit` are as wide as two. */
const width = (characters: readonly string[], limit: number) =>
  characters.reduce((sum, character) => sum + (character.codePointAt(0)! > limit ? 2 : 1), 0);

export const StringUtil = {
  /** Thousands grouped as the device's language does. */
  numberTotPermil: (value: number): string => value.toLocaleString(),

  numberToThousand: (value: number, decimals = 2): string => shorten(value, 1000, ['K', 'M', 'G'], decimals),

  numberToTenThousand: (value: number, decimals = 2): string => shorten(value, 10_000, ['万', '亿', '万亿'], decimals),

  /** "yyyy-MM-dd hh:mm:ss", also "q" for the quarter and "S" for the milliseconds. */
  format(date: Date, pattern: string): string {
    const fields: [letter: RegExp, value: number][] = [
      [/M+/, date.getMonth() + 1],
      [/d+/, date.getDate()],
      [/h+/, date.getHours()],
      [/m+/, date.getMinutes()],
      [/s+/, date.getSeconds()],
      [/q+/, Math.floor(date.getMonth() / 3) + 1],
      [/S/, date.getMilliseconds()],
    ];
    const year = String(date.getFullYear()).padStart(4, '0');
    const start = pattern.replace(/y+/, run => year.slice(-run.length));
    return fields.reduce(
      (text, [letter, value]) => text.replace(letter, run => String(value).padStart(run.length > 1 ? 2 : 1, '0')),
      start,
    );
  },

  stringToArray: (text: string, separator = ','): string[] => (text === '' ? [] : text.split(separator)),

  /** Cuts to a width in narrow characters. A wide one that crosses the limit stays. */
  sub(text: string, limit: number, ellipsis = false): string {
    const characters = [...text];
    if (width(characters, 255) <= limit) return text;
    for (let length = Math.floor(limit / 2); length < characters.length; length++) {
      const start = characters.slice(0, length);
      if (width(start, 255) >= limit) return start.join('') + (ellipsis ? '...' : '');
    }
    return text;
  },

  /** In narrow characters; a Chinese one is as wide as two. */
  stringLen: (text: string): number => width([...text], 128),

  isNullOrEmpty: (text: string | null | undefined): text is '' | null | undefined => !text,
};
