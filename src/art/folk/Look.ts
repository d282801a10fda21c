import type { Hero, Limb } from '../heroes/Hero';
import { at, type Part } from '../ink/marks';
import type { Shades } from '../theme';

/** All that makes a certain person of a `Body`. */
export interface Look {
  readonly skin: Shades;
  readonly cloth: Shades;
  readonly trim: Shades;
  /** Round the middle of the face. */
  readonly head: Part;
  /** The hair behind the shoulders, in the space of the head. */
  readonly tresses?: Part;
  /** What the hand holds at (0, 0), upright. `ground` is how far the ground lies below that. */
  readonly thing: (ground: number) => Part;
}

export type Body = (look: Look) => Hero;

/** Neck and hair round the throat of a body; `limbs` are drawn between long hair and head. */
export function withHead(
  { head, tresses }: Look,
  [x, y]: Hero['face'],
  place: { readonly turn?: number; readonly scale?: number },
  limbs: readonly Limb[],
): Pick<Hero, 'face' | 'limbs'> {
  const joint = [x + 4, y + 58 * (place.scale ?? 1)] as const;
  const behind: Limb[] = tresses ? [{ name: 'tresses', joint, draw: at(x, y, place, tresses) }] : [];
  return { face: [x, y], limbs: [...behind, ...limbs, { name: 'head', joint, draw: at(x, y, place, head) }] };
}
