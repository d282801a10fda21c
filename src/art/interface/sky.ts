/*
 * Turns a cloud and some cranes into small pictures of their own, the cloud in the spring mood's
 * colours.
 */
import type { Drawing } from '#engine';
import { cloud, cranes } from '../scenes/life';
import { moods } from '../scenes/moods';
import { document } from '../svg';

const { mist, line } = moods.spring;

/** What drifts over a landscape. */
export const sky: Record<string, () => Drawing> = {
  cloud: () => document(260, 80, cloud(8, 4, 1, mist, line)),
  cranes: () => document(150, 60, cranes(45, 34)),
};
