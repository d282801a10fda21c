import { isFunctionOpen, tellLocked } from '#ui/kit/nav/functions';

/** For a tap: a closed function says what it waits for. */
export function isOpenOrTell(functionId: number): boolean {
  const isOpen = isFunctionOpen(functionId);
  if (!isOpen) tellLocked(functionId);
  return isOpen;
}
