import type { ThingName } from '#art/things';

/** What stands for each suit of destinies, in their order. */
export const suitSigns = [
  'praisedOx',
  'hardTurtle',
  'timelyUmbrella',
  'starAtSupper',
  'travellersBundle',
  'peachBlossom',
  'heirInIngot',
  'teaUnderSky',
] as const satisfies readonly ThingName[];
