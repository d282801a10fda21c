import { pictures } from '#art/lazy';
import { greatHall } from '#art/places/greatPorch';
import { place } from '#art/places/Place';
import { signpost } from '#art/places/signpost';

export const art = pictures('ui/faction', {
  seats: () => place(signpost),
  greatHall: (league: boolean) => place(greatHall(league ? 'league' : 'guild')),
});
