import { dal } from '#core/dal';
import type { EWindowType } from '#enums';
import { MessageOffer } from './messages';

/**
 * Lets a window that sells or gives something come by itself, as soon as the main screen is free. What it offers may be
 * taken or gone by then, so `isDue` is asked again.
 */
export function offer(window: EWindowType, isDue: () => boolean): void {
  if (isDue()) dal.typeMQ.push(new MessageOffer(window, isDue));
}
