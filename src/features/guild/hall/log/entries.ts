import { Translate } from '#core/text/Locale';
import { escapeRichText } from '#core/text/richText';
import type { GuildLogInfo } from '#protocol/guild';

const SHOWN = 30;
const VALUE_COLOR = '#D5721A';

export interface LogDay {
  /** "2024-3-7", by the device's clock. */
  readonly date: string;
  readonly entries: readonly GuildLogInfo[];
}

function dateOf({ logTime }: GuildLogInfo): string {
  const date = new Date(logTime);
  return `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}`;
}

/** The newest entries, the newest first. */
export function daysOf(entries: readonly GuildLogInfo[]): LogDay[] {
  const newest = entries.toSorted((a, b) => b.logTime - a.logTime).slice(0, SHOWN);
  const dates = new Set(newest.map(dateOf));
  return Array.from(dates, date => ({ date, entries: newest.filter(entry => dateOf(entry) === date) }));
}

/** Every place is "{0}". They are filled in one pass, so that no name can take the value after it. */
export function sentenceOf(wording: string, params: string): string {
  const values = params === '' ? [] : params.split('_');
  return wording.replaceAll('{0}', place => {
    const value = values.shift();
    return value === undefined ? place : `<color=${VALUE_COLOR}>${escapeRichText(Translate(value))}</color>`;
  });
}
