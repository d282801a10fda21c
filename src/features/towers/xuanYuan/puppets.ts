import { even, linger, sway } from '#art/effects/curves';
import { loop, many, skeletonOf } from '#art/effects/layers';
import { glow, sigil, spark } from '#art/effects/lights';
import { materials } from '#art/emboss';
import { onBothSides, oval, wash } from '#art/shapes';
import { css, document, path } from '#art/svg';
import { color, type Shades } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { edged } from './art';

const { azure, cinnabar, gold, jade, silver, violet, wood } = materials;
const SECONDS = 3;

const motes = (tint: Shades, width: number, height: number) =>
  many(6, (index, chance) => ({
    picture: spark(tint),
    at: index / 6,
    x: width * (chance() - 0.5),
    y: even(-height / 3, height / 2),
    scale: 0.5,
    opacity: linger,
  }));

const archway = ({ base, deep }: Shades) =>
  document(
    180,
    170,
    onBothSides(edged('M30 48h16v108H30z', base, deep) + edged('M22 152h32v14H22z', silver.base, silver.deep), 180) +
      edged('M22 46h136v12H22z', gold.base, gold.deep) +
      edged('M4 26q26 8 40 -18h92q14 26 40 18q-6 20 -30 20H34q-24 0 -30 -20z', deep, color.ink) +
      edged('M74 34h32v26H74z', gold.light, gold.deep),
  );

const gate = (tint: Shades) =>
  loop(SECONDS, [
    { picture: glow(tint), y: -22, opacity: sway(0.8, 0.2) },
    { picture: sigil(tint), y: -24, scale: 0.45, angle: even(0, 360) },
    { picture: archway(tint) },
    ...motes(tint, 70, 90),
  ]);

const basin = document(
  120,
  100,
  edged('M8 74q2 22 52 22t52 -22z', silver.base, silver.deep) +
    edged(oval(60, 74, 52, 13), silver.light, silver.deep) +
    wash(oval(60, 74, 44, 9), azure.base),
);

const jet = document(
  120,
  70,
  onBothSides(
    path(
      'M60 68C60 0 26 0 24 56M60 68C60 20 42 22 41 58',
      `fill="none" stroke="${css(azure.base)}" stroke-width="6" stroke-linecap="round"`,
    ),
    120,
  ) + wash('M54 68Q56 10 60 2q4 8 6 66z', azure.light),
);

const stall = document(
  120,
  104,
  onBothSides(edged('M18 30h6v70h-6z', wood.base, wood.deep), 120) +
    edged('M12 74h96v26H12z', wood.base, wood.deep) +
    [jade, gold, azure].map(({ base, deep }, index) => edged(oval(38 + 22 * index, 64, 9, 10), base, deep)).join('') +
    [0, 1, 2, 3, 4]
      .map(strip =>
        edged(
          `M${20 + 16 * strip} 6h16L${27 + 22 * strip} 34q-11 13 -22 0z`,
          strip % 2 ? color.paper : cinnabar.base,
          cinnabar.deep,
        ),
      )
      .join(''),
);

const doll = document(
  90,
  100,
  edged('M34 44L8 58l5 11l18 -7l-7 34h42l-7 -34l18 7l5 -11L56 44z', violet.base, violet.deep) +
    edged('M30 68h30v7H30z', gold.base, gold.deep) +
    onBothSides(edged(oval(25, 12, 9), color.ink, color.ink), 90) +
    edged(oval(45, 29, 22, 20), color.paper, wood.deep) +
    wash('M24 25a22 20 0 0 1 42 0q-21 -10 -42 0z', color.ink) +
    onBothSides(wash(oval(37, 30, 2), color.ink) + wash(oval(32, 37, 4), cinnabar.base, 0.6), 90),
);

export const platformPuppets = {
  [PathConfig.Spine_XuanYuan_Gate]: () => skeletonOf({ lan: gate(azure), hong: gate(cinnabar) }),
  [PathConfig.Spine_XuanYuan_Icon]: () =>
    skeletonOf({
      quanyan: loop(SECONDS, [
        { picture: basin },
        { picture: jet, y: 8, scaleY: sway(1, 0.08, 3) },
        ...motes(azure, 80, 90),
      ]),
      shangdian: loop(SECONDS, [{ picture: stall }, ...motes(gold, 90, 60)]),
      tishenwawa: loop(SECONDS, [
        { picture: doll, y: sway(4, 4), angle: sway(0, 5, 1, 0.25) },
        ...motes(violet, 80, 90),
      ]),
    }),
};
