import { LocaleFormat } from '#core/text/Locale';
import type { Choice } from '../shared/DropDown';

// No server knows this tournament: its zones and past seasons are drawn by chance.

const MOST = 150;

/** From 1 to `most`. */
export const drawNumber = (most = MOST): number => Math.max(1, Math.ceil(most * Math.random()));

export const drawZones = (): Choice[] =>
  Array.from({ length: drawNumber() }, (_, index) => ({
    key: index + 1,
    val: LocaleFormat('godFight.zone', index + 1),
  }));
