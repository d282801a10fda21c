import type { TiledFile } from '#engine';
import { buildMap } from './builder/buildMap';
import { plans } from './plans';
import { spotsOf } from './spots';

export const chapterMap = (chapter: number): TiledFile => buildMap(plans[chapter - 1], spotsOf(chapter));
