import { EOutlineType } from '#enums';

const { DEFENSE, ATTACK, CURE, CONTROL, FEATHER } = EOutlineType;

/** As they are shown, and tried. */
export const JOBS: readonly EOutlineType[] = [DEFENSE, ATTACK, CURE, CONTROL, FEATHER];
