import { EOutlineType } from '#enums';

const { DEFENSE, ATTACK, CURE, CONTROL, FEATHER } = EOutlineType;

/** The professions, in the order in which they are shown and tried. */
export const JOBS: readonly EOutlineType[] = [DEFENSE, ATTACK, CURE, CONTROL, FEATHER];
