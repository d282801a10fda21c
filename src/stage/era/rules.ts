import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import type { Vec2 } from '#engine';
import { WHOLE } from '#roles/rules/sums';

// What the client, the server and the maps agree on.

/** What an object of an era map does: the `funcId` of its event's first action. */
export enum EraFunc {
  FIGHT = 11,
  SILKS = 76,
  CHEST = 77,
  BRIDGE = 78,
  SPRING = 79,
  LAMP = 81,
  SIGN = 82,
  COMPANION = 83,
  CAMP_TRIGGER = 84,
  OBJECT_TRIGGER = 85,
  DOOR = 86,
  GATE = 87,
  LEVER = 88,
}

/** The kinds of object that only era maps have. */
export const EraObjectType = {
  /** A walk stops on it, and that sets it off. */
  TRIGGER: 8,
  /** It is still there when it is finished. */
  LASTING: 9,
} as const;

export enum EraBoxType {
  SMALL = 1,
  BIG = 2,
}

/** The name of a gate that is not there until something has finished it. */
export const HIDDEN_GATE = 'hidetrans';
/** The `param` of an event that asks only for the result of the fight. */
export const SKIP_FIGHT = 'skip';
/** The `type` of the news that a fallen role is back; with the other, a role has joined. */
export const RoleNews = { REVIVED: 1, JOINED: 2 } as const;
/** The `id` in such news of a role that is lent, and not the player's own. */
export const LENT_ROLE = -1;

export const isOnOrBeside = (one: Vec2, other: Vec2): boolean =>
  Math.abs(one.x - other.x) + Math.abs(one.y - other.y) <= 1;

/** The row of an event's first action; an empty one where there is none. */
export function funcOf(tables: TableSet, mapId: number, eventId: number): tpl.ScriptFunc {
  const action = tables.mapEventTpl.getMapEventByMapIdEventID(mapId, eventId).funcDesc(0) ?? '';
  return tables.scriptFuncTpl.getScriptFuncConfigTpl(action.includes('(') ? action.split('(')[0] : '');
}

/** Their states count along this list. */
export const enemiesOf = (fight: tpl.EraMapFightTpl): number[] => numbersOf(fight.npcList()).filter(id => id > 0);

export interface OpenNeed {
  readonly campaignStage: number;
  /** Another era stage, and how much of it must be explored, in 1/10000. */
  readonly explored?: { readonly stageId: number; readonly share: number };
}

/** Whether the opened boxes of a stage are enough for another stage, which asks for this share of them in 1/10000. */
export const isExplored = (drawn: number, boxes: number, share: number): boolean => drawn * WHOLE >= boxes * share;

/** Reads the conditions of a stage from a text like "1_35" or "1_35&2_4001_5000". */
export function readOpenNeed(text: string | null): OpenNeed {
  const [[, campaignStage], second] = (text ?? '').split('&').map(part => numbersOf(part, '_'));
  return { campaignStage, explored: second && { stageId: second[1], share: second[2] } };
}
