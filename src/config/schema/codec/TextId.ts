/** Called so because the compiler names it wherever such a text is used as a number or a key. */
interface ShownByLocaleDesc {
  readonly isShownBy: 'LocaleDesc';
}

/** What a column of texts reads as: 0 for a text that was left out. */
export type TextId = 0 | ShownByLocaleDesc;
