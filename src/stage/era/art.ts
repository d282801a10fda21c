import { pictures } from '#art/lazy';
import { seaOfMist } from '#art/maps/sky';
import { document, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { PathConfig } from '#core/PathConfig';

const SCREEN = { width: 720, height: 1280 } as const;
const SEPIA = 0xe8cf9e;

export const eraArt = pictures('ui/eraWindows', {
  sky: () => document(SCREEN.width, SCREEN.height, seaOfMist('autumn', color.paper, SCREEN, 31)),
  /** Lies over a map: the light of something remembered, which fades towards the rim. */
  fadedLight: () =>
    document(
      180,
      320,
      `<defs>${radial(
        'fade',
        [
          [SEPIA, 0.1],
          [SEPIA, 0.14],
          [SEPIA, 0.3],
          [0xb9935c, 0.75],
        ],
        'r=".72"',
      )}</defs>${path('M0 0h180v320H0z', 'fill="url(#fade)"')}`,
    ),
});

/** The path of a picture that a row of the era names. */
export const eraImage = (name: string | null): string => PathConfig.ERA_UI_TABS.setValues(name ?? '');
