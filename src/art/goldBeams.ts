import { materials } from './emboss';
import { pictures } from './lazy';
import { beams } from './puppets/light';

/** A golden wheel of light behind what is worth having. */
export const { goldBeams } = pictures('ui/light', { goldBeams: () => beams(materials.gold) });
