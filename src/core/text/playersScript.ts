import { ELangType } from '#enums';
import { Configure } from '../settings/Configure';
import { inTraditional } from './traditional';

/** Returns what converts server texts into the player's script: names, letters and talk are in simplified script. */
export const transcriber = (): ((text: string) => string) =>
  Configure.i18n === ELangType.TW ? inTraditional : text => text;
