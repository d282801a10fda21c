import { pictures } from '#art/lazy';
import { mountainGate } from '#art/places/mountainGate';
import { place } from '#art/places/Place';

export const art = pictures('ui/sign', { gate: () => place(mountainGate('six')) });
