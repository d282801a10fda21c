import { ELangType } from '#enums';
import { Configure } from '../settings/Configure';
import { inTraditional, isInSimplified } from './traditional';

/** Players of traditional script write names and talk, too: theirs stay as they wrote them. */
const readInTraditional = (text: string) => (isInSimplified(text) ? inTraditional(text) : text);

/** Returns what converts server texts into the player's script. Letters, most names and most talk are in simplified script. */
export const transcriber = (): ((text: string) => string) =>
  Configure.i18n === ELangType.TW ? readInTraditional : text => text;
