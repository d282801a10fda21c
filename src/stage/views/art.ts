import { pictures } from '#art/lazy';
import { inlaid } from '#art/maps/emblems';
import type { LandName } from '#art/maps/lands';
import { landscape, meadow } from '#art/maps/landscape';
import { paletteOf } from '#art/maps/palette';
import { haze, line, moved } from '#art/maps/pen';
import { worldPlaces } from '#art/maps/worldPlaces';
import { cloud } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { each, oval } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import type { Picture } from '#engine';

/** Of the picture at the head of a window. */
export const SCENE = { width: 500, height: 260 } as const;
export const BANNER = { width: 640, height: 270 } as const;

const bannerColors = { red: [color.cinnabarDeep, 0x3a1512], blue: [0x27507a, 0x121d3a] } as const;

/** The pictures of the campaign's windows. */
export const windowArt = pictures('ui/stageWindows', {
  land: (land: LandName) => landscape(land, SCENE),
  /** The lamp burns on while its keeper is away. */
  vigil: () =>
    meadow(
      'night',
      moods.night.ground[0],
      SCENE,
      moved([36, 196], inlaid('foothill', 'pine', 1), 0.6) +
        moved([462, 192], inlaid('sunkenLibrary', 'leakingHall', 2), 0.4) +
        moved([130, 220], inlaid('foothill', 'lamp', 3) + inlaid('foothill', 'lampLight', 4), 0.8),
    ),
  /** The day goes by in a moment. */
  haste: () =>
    meadow(
      'spirit',
      paletteOf('heavenGate').ground,
      SCENE,
      each(6, i => line(`M${20 + ((i * 53) % 90)} ${108 + i * 22}h${70 + ((i * 37) % 60)}`, color.white, 3, 0.55)),
    ),
  glow: () => document(300, 140, haze('glow', oval(150, 70, 150, 70), 0xffc23a, 1)),
  /** Hides a place that nobody has come to yet. */
  fog: () =>
    document(
      380,
      200,
      haze('fog', oval(190, 100, 190, 100), color.white, 0.9) +
        cloud(14, 70, 1, color.white, color.inkFaint) +
        cloud(368, 104, 1, color.white, color.inkFaint, true),
    ),
  /** Slanted silk across the screen, for one of two who are compared. */
  banner(side: keyof typeof bannerColors) {
    const { width, height } = BANNER;
    return document(
      width,
      height,
      `<defs>${linear('silk', bannerColors[side])}</defs>` +
        path(`M0 24L${width} 2V${height - 24}L0 ${height - 2}z`, 'fill="url(#silk)"') +
        `<g opacity=".14">${cloud(-30, 170, 1.5, color.white, color.ink)}${cloud(680, 40, 1.2, color.white, color.ink, true)}</g>` +
        path(
          `M0 24L${width} 2M${width} ${height - 24}L0 ${height - 2}`,
          `stroke="${css(color.gold)}" stroke-width="4"`,
        ),
    );
  },
});

export const chapterPicture = (chapterId: number): Picture =>
  windowArt.land((worldPlaces[chapterId - 1] ?? worldPlaces[0]).land);
