import { EFunctionOpenId } from '#enums';

/** Lets the fights of the ruins and of the platform be skipped. */
export const DUNGEON_SKIP_FUNCTION = EFunctionOpenId.TYPE209;
