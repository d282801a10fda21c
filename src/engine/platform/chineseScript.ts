export type ChineseScript = 'Hans' | 'Hant';

function scriptOf(language: string): string | undefined {
  try {
    return new Intl.Locale(language).maximize().script;
  } catch {
    // Some devices name languages that no standard knows.
    return undefined;
  }
}

const isChinese = (script: string | undefined): script is ChineseScript => script === 'Hans' || script === 'Hant';

/** How somebody who reads these languages, the preferred one first, writes Chinese; nothing where none of them is Chinese. */
export const chineseScript = (languages: readonly string[]): ChineseScript | undefined =>
  languages.map(scriptOf).find(isChinese);
