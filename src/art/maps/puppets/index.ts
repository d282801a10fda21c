/*
 * Maps the path of a skeleton to the function that builds it, so its pictures are drawn when that
 * is called.
 */
import type { SkeletonData } from '#engine';
import { IDLE_CHEST_SKELETON, PORTAL_SKELETON, VORTEX_SKELETON } from '../paths';
import { idleChest } from './idleChest';
import { portal, vortex } from './whirls';

export const mapPuppets: Readonly<Record<string, (() => SkeletonData) | undefined>> = {
  [PORTAL_SKELETON]: portal,
  [VORTEX_SKELETON]: vortex,
  [IDLE_CHEST_SKELETON]: idleChest,
};
