import type { GlyphName } from '../glyphs';
import type { Tint } from './tints';

/** A glyph's name, or one character that is the same in both scripts. */
export type Sign =
  GlyphName | '定' | '正' | '令' | '法' | '禁' | '封' | '咒' | '山' | '止' | '喝' | '文' | '命' | '空' | '大' | '卒';

/** A kind of effect in a colour, with a sign if it shows one: `['drop', 'gold', 'fist']`. */
export type Look<Kind extends string> = readonly [kind: Kind, tint: Tint, sign?: Sign];

export const FIGHT_EFFECTS = 'spine/fight/';

/** The last part of an effect's path says all that is needed to draw it. */
export const lookName = (look: Look<string>): string => look.filter(Boolean).join('-');

export const effectPath = (folder: 'effect' | 'missile', look: Look<string>): string =>
  `${FIGHT_EFFECTS}${folder}/${lookName(look)}`;

export const weatherPath = (kind: string): string => `${FIGHT_EFFECTS}bg/${kind}`;
