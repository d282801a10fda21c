import type { AnyPrefab } from '#engine';

/** Something to look at by itself: a prefab, or a call that brings it to the screen. */
export type Exhibit = AnyPrefab | (() => unknown);

/** What a folder shows in the gallery, by the names that its address takes. */
export type Exhibits = Readonly<Record<string, Exhibit>>;
