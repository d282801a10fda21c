/*
 * Turns an image number and a camp into a finished hero. traitsOf decides what the person is like,
 * the hair style and face are stacked into a head, and the body of the kind assembles the limbs.
 * The result is then stretched sideways to the person's girth.
 */
import type { ECampType } from '#enums';
import type { Hero, Limb } from '../heroes/Hero';
import { SHEET } from '../heroes/illustration';
import { face } from '../ink/face';
import { all, type Part } from '../ink/marks';
import { type Style, styles } from './hair';
import { things } from './things';
import { traitsOf } from './traits';

const MIDDLE = SHEET.width / 2;
/** Heads and hands keep their shape on broad people. */
const isShaped = ({ name }: Limb): boolean => !['head', 'tresses', 'hand', 'offHand'].includes(name);

function widened(hero: Hero, girth: number): Hero {
  // The middle of the sheet stays put and distances from it grow by the girth: at 1.2, a joint 50
  // to the right of it ends up 60 to the right.
  const moved = (x: number) => MIDDLE + (x - MIDDLE) * girth;
  const limbs = hero.limbs.map((limb): Limb => {
    const { joint, draw } = limb;
    const x = moved(joint[0]);
    // Clothes are scaled about the middle of the sheet. Heads and hands are merely shifted by as
    // much as their joint moves, so both sorts still meet at the joints.
    const [a, tx] = isShaped(limb) ? [girth, MIDDLE * (1 - girth)] : [1, x - joint[0]];
    const stretched: Part = pen => pen.within({ a, b: 0, c: 0, d: 1, tx, ty: 0 }, () => draw(pen));
    return { ...limb, joint: [x, joint[1]], draw: stretched };
  });
  // A body must have a limb named 'head', or this throws. The face point is shifted by the same
  // amount as that limb and is not scaled, since the head keeps its shape.
  const neck = hero.limbs.find(({ name }) => name === 'head')!.joint[0];
  return { ...hero, limbs, face: [hero.face[0] + moved(neck) - neck, hero.face[1]] };
}

/** Whoever has no drawing of their own: a neighbour, somebody on the road. */
export function passerBy(image: number, camp: ECampType): Hero {
  const { kind, isWoman, face: look, hair, style, cloth, thing, girth } = traitsOf(image, camp);
  const [robe, trim] = cloth;
  const dress: Style = styles[style];
  // A style may have nothing behind the head, so that part is left out of the stack when it is
  // missing.
  const { behind, over, long } = dress(hair, trim, look.skin!);
  const body = isWoman ? kind.body.her : kind.body.him;
  return widened(
    body({
      skin: look.skin!,
      cloth: robe,
      trim,
      head: all(...(behind ? [behind] : []), face(look), over),
      tresses: long,
      thing: things[thing],
    }),
    girth,
  );
}
