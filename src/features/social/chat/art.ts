import { pictures } from '#art/lazy';
import { lampTalk } from '#art/places/lampTalk';
import { place } from '#art/places/Place';

export const art = pictures('ui/chat', { eaves: () => place(lampTalk) });
