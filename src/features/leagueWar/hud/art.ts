import type { Material } from '#art/emboss';
import { glyphPicture } from '#art/glyphPicture';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { haze, rect, solid } from '#art/maps/pen';
import { banner } from '#art/scenes/banner';
import type { MoodName } from '#art/scenes/moods';
import { oval } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import { EBattleModel, LeagueHegemonyStageStatusType as Status } from '#enums';

const statusSigns: Readonly<Record<Status, readonly [GlyphName, Material]>> = {
  [Status.WATCH]: ['eyes', 'silver'],
  [Status.GARRISONING]: ['flag', 'jade'],
  [Status.MOVING]: ['wingedFoot', 'azure'],
  [Status.REBIRTH_ING]: ['soul', 'violet'],
  [Status.ATTRACT_COMING]: ['drum', 'cinnabar'],
  [Status.BATTLE]: ['crossedSwords', 'gold'],
};

export const statusSign = (status: Status) => glyphPicture(...statusSigns[status]);

export const modeSign = (mode: EBattleModel) =>
  mode === EBattleModel.SAFE ? glyphPicture('shield', 'jade') : glyphPicture('flame', 'cinnabar');

/** A stroke of colour that fades out at both ends. */
function band(tint: number) {
  const stops = [0, 0.85, 0.9, 0.9, 0.85, 0].map(opacity => [tint, opacity] as const);
  const fade = linear('fade', stops, 'x2="1" y2="0"');
  return document(320, 40, `<defs>${fade}</defs>${path(rect(0, 0, 320, 40), 'fill="url(#fade)"')}`);
}

/** What lies over the war's map, and in the windows that open from it. */
export const hudArt = pictures('ui/slg/hud', {
  band,
  dot: () => document(32, 32, solid(oval(16, 16, 13), color.white, 3)),
  glow: () => document(100, 100, haze('glow', oval(50, 50, 50), color.goldLight, 0.9)),
  landscape: (mood: MoodName, width: number, height: number) => banner({ width, height, mood, seed: 21 }, ''),
});
