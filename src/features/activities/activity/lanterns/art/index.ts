import { pictures } from '#art/lazy';
import { cardBack, cardFace } from './cards';
import { dieFace } from './dice';
import { marks } from './marks';
import { booth, night, pass, street, tower } from './scenes';
import { stall } from './stalls';

export const art = pictures('ui/huaDengStreet', {
  ...marks,
  night,
  pass,
  street,
  tower,
  stall,
  booth,
  cardBack,
  cardFace,
  face: (face: number) => dieFace(face, false),
  luckyFace: (face: number) => dieFace(face, true),
});
