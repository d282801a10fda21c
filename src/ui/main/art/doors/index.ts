import { pictures } from '#art/lazy';
import { at } from '#art/shapes';
import { document } from '#art/svg';
import type { EXiuXingType } from '#enums';
import { contestDoors } from './contest';
import { cultivationDoors } from './cultivation';
import { dwellingDoors } from './dwelling';

export type DoorType = Exclude<EXiuXingType, EXiuXingType.NONE>;

/** `foot` is the ground on which it stands, from the top. */
export const DOOR = { width: 224, height: 240, foot: 214 } as const;

const doors: Readonly<Record<DoorType, () => string>> = { ...dwellingDoors, ...cultivationDoors, ...contestDoors };

export const doorArt = pictures('ui/unit', {
  door: (type: DoorType) => document(DOOR.width, DOOR.height, at(DOOR.width / 2, DOOR.foot, 1, doors[type]())),
});
