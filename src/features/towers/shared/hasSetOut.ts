import { dal } from '#core/dal';

/** A fight is on its way, or its result is not closed yet: what it has changed is shown after that. */
export function hasSetOut(): boolean {
  const { current } = dal.battle;
  return current !== undefined && current.state !== 'arranging';
}
