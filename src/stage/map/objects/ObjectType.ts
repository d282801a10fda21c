/** The kinds of object that mean something to every map. */
export const ObjectType = { BLOCK: 1, TOUCH: 2, FLOOR: 3, EVENT: 4, FIRST_MARKER: 90, PLAYER: 100 } as const;
