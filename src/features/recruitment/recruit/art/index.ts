import { campLook } from '#art/camps';
import type { GlyphName } from '#art/glyphs';
import { emblem } from '#art/icons/emblems';
import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { shadowWardrobe } from '#art/places/shadowWardrobe';
import { plaque } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { color } from '#art/theme';
import type { ECampType, EGeniusType } from '#enums';
import { gradeShades } from '#roles/views/grades';
import { lotusLamp } from './lotusLamp';
import { campScene, friendshipScene, normalScene } from './scenes';

const ACROSS = 'x2="1" y2="0"';

const fading = (tint: number, ...opacities: number[]) => opacities.map(opacity => [tint, opacity] as const);

export const art = pictures('ui/recruit', {
  normalScene,
  campScene,
  friendshipScene,
  wardrobe: () => place(shadowWardrobe),

  lamp: () => document(100, 100, lotusLamp),

  sign: (glyph: GlyphName) => emblem([glyph, 'gold']),

  /** Dark silk that fades at both ends, for words on a scene. */
  band: () =>
    document(
      480,
      100,
      `<defs>${linear('s', fading(color.nightDeep, 0, 0.75, 0.85, 0.85, 0.75, 0), ACROSS)}` +
        `${linear('g', fading(color.gold, 0, 1, 1, 0), ACROSS)}</defs>` +
        `<rect width="480" height="100" fill="url(#s)"/>${path('M0 0h480v2H0zM0 98h480v2H0z', 'fill="url(#g)"')}`,
    ),

  /** Heads the roles of a grade. */
  gradeBand: (grade: EGeniusType) =>
    document(
      584,
      44,
      `<defs>${linear('s', fading(gradeShades(grade).base, 0.75, 0.3, 0), ACROSS)}</defs>` +
        '<rect width="584" height="44" rx="8" fill="url(#s)"/>',
    ),

  /** Behind a rare card. */
  aura: (grade: EGeniusType) => {
    const { light, base } = gradeShades(grade);
    const glow = [...fading(light, 1, 1), ...fading(base, 0.8, 0)];
    return document(260, 320, `<defs>${radial('a', glow)}</defs><rect width="260" height="320" fill="url(#a)"/>`);
  },

  /** Darkens a picture towards its edges. */
  vignette: () =>
    document(
      180,
      320,
      `<defs>${radial('v', fading(color.nightDeep, 0.3, 0.55, 0.85, 0.96), 'cy=".45" r=".7"')}</defs>` +
        '<rect width="180" height="320" fill="url(#v)"/>',
    ),

  /** A hanging in the colour of a camp, for somebody to stand in front of. */
  hanging: (camp: ECampType) => {
    const { light, base, deep } = campLook(camp);
    return document(
      240,
      320,
      `<defs>${linear('h', [deep, base, mix(base, light, 0.5), mix(deep, 0, 0.5)])}</defs>` +
        path(plaque(3, 3, 234, 314, 14), `fill="url(#h)" stroke="${css(color.goldDeep)}" stroke-width="5"`) +
        `<circle cx="120" cy="130" r="88" fill="${css(light)}" opacity=".35"/>` +
        path(plaque(10, 10, 220, 300, 12), `fill="none" stroke="${css(color.goldLight)}" stroke-width="1.5"`),
    );
  },
});
