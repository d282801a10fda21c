import type { Rig } from '../figures/rig';

/** A creature's shape, in whatever colours. */
export interface Body extends Pick<Rig, 'pieces' | 'joints'> {
  readonly build: 'beast' | 'serpent' | 'spirit';
  /** The middle of its face, for portraits. */
  readonly face: readonly [x: number, y: number];
}
