import { dal } from '#core/dal';
import type { Event } from '#core/Event';
import type { Verdict } from '#core/opening/conditions';
import { FunctionOpenConditionDetection } from '#core/opening/FunctionOpenConditionDetection';
import { Locale } from '#core/text/Locale';
import { Alert } from '../alert';
import { models } from './models';

/** Whether a function is open for the player, and what is missing. Without an id, or without tables, it is open. */
export const checkFunction = (functionId: number): Verdict =>
  functionId > 0 && dal.tplLoadReady ? FunctionOpenConditionDetection(functionId) : { isOpen: true, message: '' };

/** Tells the player when a locked function opens. */
export function tellLocked(functionId: number): void {
  const tips = dal.tploader.functionOpenTpl.getFunctionOpenTpl(functionId).openTips();
  Alert.show(tips ? Locale(tips) : FunctionOpenConditionDetection(functionId, true).message);
}

/** After each of these events, functions may have opened or closed. */
export const functionEvents = (): readonly Event[] =>
  [
    models.fight.evtCurrentMapDataUpdate,
    dal.serverFunction.evtSwitchFunction,
    models.endlessTower.evtEndlessTowerInfoUpdate,
    models.climb.evtClimbInfoUpdate,
  ].filter(event => event !== undefined);
