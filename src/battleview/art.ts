import { campLook } from '#art/camps';
import { brushStroke } from '#art/effects/things';
import { tints } from '#art/effects/tints';
import { pictures } from '#art/lazy';
import { rounded } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { color, type Shades } from '#art/theme';
import type { Drawing } from '#engine';

const ACROSS = 'x2="1" y2="0"';

/** A coloured ground that fades at both ends, between two fine lines. */
function ribbon({ light, base, deep }: Shades): Drawing {
  const fading = (id: string, tone: number, opacity: number) =>
    linear(
      id,
      [
        [tone, 0],
        [tone, opacity],
        [tone, opacity],
        [tone, opacity],
        [tone, 0],
      ],
      ACROSS,
    );
  return document(
    200,
    40,
    `<defs>${fading('g', mix(mix(deep, base, 0.15), 0, 0.35), 0.9)}${fading('l', light, 1)}</defs>` +
      path('M0 2h200v36H0z', 'fill="url(#g)"') +
      path('M0 1h200v2H0zM0 37h200v2H0z', 'fill="url(#l)"'),
  );
}

/** A band across the screen, with lines that rush along it. */
function rush({ light, base, deep }: Shades): Drawing {
  const [width, height] = [900, 300];
  const lines = Array.from({ length: 26 }, (_, i) => {
    const [x, y, length] = [(i * 337) % 760, 14 + ((i * 113) % 272), 140 + ((i * 71) % 260)];
    return `M${x - 60} ${y}l${length} -${1 + (i % 3)}v${2 + 2 * (i % 3)}z`;
  });
  return document(
    width,
    height,
    `<defs>${linear('b', [mix(deep, 0, 0.4), base, mix(base, light, 0.45), base, mix(deep, 0, 0.4)])}</defs>` +
      path(`M0 4h${width}v${height - 8}H0z`, 'fill="url(#b)"') +
      path(lines.join(''), `fill="${css(light)}" fill-opacity=".45"`) +
      path(`M0 0h${width}v5H0zM0 ${height - 5}h${width}v5H0z`, `fill="${css(color.goldLight)}"`),
  );
}

const sideTint = (isSelf: boolean): Shades => (isSelf ? tints.water : tints.blood);

/** By the font colour of a skill, from 1. */
const spellTints = [tints.jade, tints.blood, tints.water, tints.shadow];

const mark = (d: string, { light, base, deep }: Shades): Drawing =>
  document(
    40,
    40,
    `<defs>${linear('m', [light, base])}</defs>` +
      path(d, `fill="url(#m)" stroke="${css(mix(deep, 0, 0.4))}" stroke-width="3" stroke-linejoin="round"`),
  );

function burst(): Drawing {
  const corners = Array.from({ length: 24 }, (_, i) => {
    const reach = i % 2 ? 0.62 : 1 - 0.07 * (i % 3);
    const turn = (Math.PI * i) / 12;
    return `${(80 + 78 * reach * Math.cos(turn)).toFixed(1)} ${(32 + 31 * reach * Math.sin(turn)).toFixed(1)}`;
  });
  const fill = radial('c', [tints.fire.base, tints.blood.base, tints.blood.deep]);
  return document(160, 64, `<defs>${fill}</defs>${path(`M${corners.join('L')}z`, 'fill="url(#c)"')}`);
}

const AIR = 0xfff6e0;

export const art = pictures('ui/battle', {
  shadow: () =>
    document(
      96,
      30,
      `<defs>${radial('s', [
        [0, 0.45],
        [0, 0.35],
        [0, 0],
      ])}</defs><ellipse cx="48" cy="15" rx="48" ry="15" fill="url(#s)"/>`,
    ),
  /** Light behind a figure, that sets it off from those beside it and from a ground of its own tone. */
  air: () =>
    document(
      64,
      80,
      `<defs>${radial('a', [
        [AIR, 0.62],
        [AIR, 0.5],
        [AIR, 0.2],
        [AIR, 0],
      ])}</defs><ellipse cx="32" cy="40" rx="32" ry="40" fill="url(#a)"/>`,
    ),
  trough: () =>
    document(16, 12, path(rounded(0.5, 0.5, 15, 11, 3), `fill="#1a1512" stroke="${css(color.goldDeep)}"`), 4),
  /** Pale, to be tinted. */
  fill: () =>
    document(
      8,
      12,
      `<defs>${linear('f', [0xffffff, 0xf0f0f0, 0xb4b4b4])}</defs>${path('M0 0h8v12H0z', 'fill="url(#f)"')}`,
    ),
  burst,
  shield: () => mark('M20 3l15 5v11q0 12-15 18Q5 31 5 19V8z', tints.ice),
  cross: () => mark('M15 4h10v11h11v10H25v11H15V25H4V15h11z', tints.leaf),
  seal: () => mark('M20 2l18 18-18 18L2 20z', tints.thunder),
  ink: () => ribbon({ light: color.gold, base: color.night, deep: color.nightDeep }),
  spellRibbon: (fontColorType: number) => ribbon(spellTints[fontColorType - 1] ?? tints.steel),
  stroke: (isSelf: boolean) => brushStroke(sideTint(isSelf)),
  sideRush: (isSelf: boolean) => rush(sideTint(isSelf)),
  campRush: (camp: number) => rush(campLook(camp)),
  sideRing: (isSelf: boolean) =>
    document(
      72,
      72,
      `<circle cx="36" cy="36" r="33" fill="${css(sideTint(isSelf).deep)}" stroke="${css(sideTint(isSelf).light)}" stroke-width="4"/>`,
    ),
});
