import { chances } from '#art/chance';
import { at, each, oval, turned, wash } from '#art/shapes';
import { css, path, radial } from '#art/svg';
import { color } from '#art/theme';

export const BLOSSOM = { light: 0xffe3ec, base: 0xf2a3c0, dark: 0xb8628f };
const BARK = { light: 0x6d4a4c, base: 0x42292f };

const stroke = (d: string, shade: number, width: number): string =>
  path(d, `fill="none" stroke="${css(shade)}" stroke-width="${width}" stroke-linecap="round"`);

/** A red wish slip with a tassel, 100 long. It hangs from the origin. */
export const slip =
  stroke('M0 0V16', color.goldLight, 1.5) +
  wash('M0 12L15 24V84H-15V24z', color.cinnabar) +
  path('M0 17L11 26V80H-11V26z', `fill="none" stroke="${css(color.goldLight)}" stroke-width="1"`) +
  wash(oval(0, 26, 2.5), color.goldLight) +
  stroke('M0 84V90M-3 100L0 90L3 100M0 90V101', color.gold, 1.6);

/** Too small to be read. */
const writing = stroke('M-5 40H5M0 36V48M-5 48L5 46M-4 56H5M-5 62L0 56L5 63M-4 71H4', color.goldLight, 1.6);

export const writtenSlip = slip + writing;

const trunk =
  wash('M-78 4Q-34-14-32-90Q-40-170-14-250L26-250Q18-170 34-96Q38-16 84 4z', BARK.base) +
  stroke('M-10-190Q-70-250-130-262T-236-312', BARK.base, 20) +
  stroke('M12-200Q80-246 136-268T232-322', BARK.base, 20) +
  stroke('M4-240Q-10-330-70-400M8-240Q40-330 84-404', BARK.base, 22) +
  stroke('M-40-6Q-12-50-16-110T-4-230M22-20Q10-70 14-120', BARK.light, 4);

/** The middles and the reach of the crown's clouds, from the back. */
const CLOUDS = [
  [0, -470, 120],
  [-130, -430, 104],
  [132, -434, 104],
  [-212, -340, 78],
  [214, -346, 78],
  [-84, -356, 90],
  [88, -360, 90],
] as const;

function cloud([x, y, reach]: (typeof CLOUDS)[number]): string {
  const chance = chances(x + 999);
  const puffs = (count: number, size: number, lift: number) =>
    each(count, () => {
      const angle = 2 * Math.PI * chance();
      const far = (reach - size) * Math.sqrt(chance());
      return oval(far * Math.cos(angle), 0.6 * far * Math.sin(angle) - lift, size * (0.6 + 0.4 * chance()));
    });
  const layers =
    wash(oval(0, 6, 0.8 * reach, 0.48 * reach) + puffs(26, 26, -10), BLOSSOM.dark) +
    wash(puffs(40, 19, 4), BLOSSOM.base) +
    wash(puffs(46, 7, 14), BLOSSOM.light);
  return at(x, y, 1, layers);
}

/** Where a slip hangs, and on how long a string. */
const SLIPS = [
  [-254, -306, 30],
  [-208, -292, 84],
  [-160, -300, 26],
  [-116, -306, 70],
  [112, -310, 44],
  [160, -304, 96],
  [206, -298, 30],
  [252, -312, 66],
] as const;

const hanging = SLIPS.map(
  ([x, y, length], i) =>
    stroke(`M${x} ${y - 20}v${length + 20}`, color.gold, 1.2) +
    turned(x, y + length, 9 - 5 * (i % 4), at(0, 0, 0.72, writtenSlip)),
).join('');

const halo = [0.5, 0.2, 0].map(opacity => [BLOSSOM.base, opacity] as const);

/** The wishing tree, 600 wide and 560 high. It stands on the origin. */
export const tree =
  `<defs>${radial('halo', halo)}</defs>` +
  path(oval(0, -290, 300, 280), 'fill="url(#halo)"') +
  path(oval(0, 8, 280, 50), 'fill="url(#halo)"') +
  trunk +
  hanging +
  CLOUDS.map(cloud).join('');
