import { Signal } from '../parts';
import { EJoinType } from '../rules/limits';

export const PLAIN = 0x3c4859;

const colors = new Map([
  [EJoinType.AT_ONCE, Signal.GOOD],
  [EJoinType.CLOSED, Signal.BAD],
]);

/** Key of its name. An unset type reads as the first. */
export const joinTypeName = (type: number): string => `faction_applyType.${(type || EJoinType.AT_ONCE) - 1}`;

export const joinTypeColor = (type: number): number => colors.get(type || EJoinType.AT_ONCE) ?? PLAIN;
