import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { twoChairs } from '#art/places/twoChairs';

export const art = pictures('ui/friend', { roof: () => place(twoChairs) });
