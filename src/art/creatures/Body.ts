import type { Rig } from '../figures/rig';

/**
 * A creature's shape: its feet at (0, 0), looking to the left, at most 250 units high. A boss is 225 to 260 units high and
 * at most 180 wide; a fight shows it 2.7 times as large as a person. Below half of its life its joke breaks, or a small
 * foe loses its thing, by what the pieces say: `hurt: -40` turns a forearm, `hurt: 'appears'` shows a crack or a shut
 * eye, `hurt: 'goes'` takes a tusk away. Limbs of a `Hero` have `hurt`, too.
 */
export interface Body extends Pick<Rig, 'pieces' | 'joints'> {
  readonly build: 'beast' | 'serpent' | 'spirit';
  /** The middle of its face, for portraits. */
  readonly face: readonly [x: number, y: number];
  /** How much nearer than usual a portrait looks, where the face is small. */
  readonly near?: number;
}
