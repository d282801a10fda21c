import { dal } from '#core/dal';
import type { EWindowType } from '#enums';
import { EMessageType } from './EMessageType';
import { MessageOffer } from './messages';

/**
 * Lets a window that sells or gives something come by itself, as soon as the main screen is free. What it offers may be
 * taken or gone by then, so `isDue` is asked again. A window waits once, however many fights have offered it meanwhile.
 */
export function offer(window: EWindowType, isDue: () => boolean): void {
  const { typeMQ } = dal;
  const waits = typeMQ
    .waiting(EMessageType.OFFER)
    .some(other => other instanceof MessageOffer && other.window === window);
  if (!waits && isDue()) typeMQ.push(new MessageOffer(window, isDue));
}
