import { ELangType } from '#enums';
import { Configure } from '../settings/Configure';
import { inTraditional } from './traditional';

/** Writes what comes from a server as the player reads it: names, letters and talk are in simplified script there. */
export const transcriber = (): ((text: string) => string) =>
  Configure.i18n === ELangType.TW ? inTraditional : text => text;
