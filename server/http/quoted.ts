const LONGEST = 4000;

/** Characters that a terminal obeys or hides, beyond those that JSON escapes. */
const UNSEEN = /[\p{Cc}\p{Cf}\p{Zl}\p{Zp}]/gu;

/** A text from outside as it may stand in the log: one line, in quotes, that cannot steer the terminal. */
export function quoted(text: string): string {
  const short = text.length > LONGEST ? `${text.slice(0, LONGEST)}…` : text;
  return JSON.stringify(short).replace(UNSEEN, sign => `\\u{${sign.codePointAt(0)!.toString(16)}}`);
}
