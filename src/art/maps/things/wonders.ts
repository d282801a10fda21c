import type { Drawing } from '#engine';
import { each, mirrored, oval, wash } from '../../shapes';
import { FLAME, type Palette, SNOW } from '../palette';
import {
  block,
  darker,
  haze,
  iso,
  lighter,
  line,
  moved,
  onLeftFace,
  pole,
  rect,
  shadow,
  solid,
  standing,
} from '../pen';
import { redLantern, roof } from './house';
import { boulder, flame, jar, stem, willowShape } from './parts';

/** The height of a lamp's wick. */
const WICK = 118;
const CAGE = 'M-22-112L-28-164H28L22-112z';
const BARS = 'M-22-112L-28-164M22-112L28-164M-9-110L-11-164M9-110L11-164';

export function lamp({ stone, gold, roof: tiles }: Palette): Drawing {
  const bronze = darker(gold, 0.25);
  return standing(
    150,
    232,
    shadow(72) +
      block(0.42, 0.42, 12, stone) +
      block(0.28, 0.28, 12, stone, 12) +
      solid('M-22-22Q-8-34-8-52Q-18-62-8-72V-92H8V-72Q18-62 8-52Q8-34 22-22Q0-10-22-22z', bronze) +
      solid(CAGE, 0x39434d) +
      line(`M0 ${-WICK}q3-8-1-14`, 0xcfc8b8, 2) +
      pole(BARS, bronze, 2) +
      solid('M-38-116Q-26-108-18-114Q-8-104 0-114Q8-104 18-114Q26-108 38-116Q32-88 0-88T-38-116z', gold) +
      roof(0.36, 0.36, 166, tiles, gold, 40),
  );
}

/** Lies over the lamp once it burns. */
export const lampLight = ({ gold }: Palette): Drawing =>
  standing(
    380,
    330,
    haze('pool', oval(0, 0, 170, 80), FLAME, 0.26) +
      haze('halo', oval(0, -136, 180), FLAME, 0.26) +
      wash('M-22-114L-26-148H26L22-114z', 0xffe9a8) +
      moved([0, 4 - WICK], flame(0xff9a3c), 1.4) +
      line('M-22-114L-26-148M22-114L26-148', darker(gold, 0.25), 2.4),
  );

export function greatWillow(palette: Palette): Drawing {
  const ribbons = line(
    'M-62-200q-6 20 2 38M58-196q8 18 0 40M-120-230q-6 22 0 40M126-224q6 20 0 36',
    palette.lacquer,
    4,
  );
  const rope = line('M-14-62q16 12 30 0', palette.lacquer, 6);
  return standing(
    400,
    420,
    shadow(170) +
      moved([0, 0], willowShape(palette, 7), 1.9) +
      ribbons +
      rope +
      moved([-52, 20], boulder(palette), 0.6),
  );
}

export function greatBamboo(palette: Palette): Drawing {
  const stems =
    moved([-46, -6], stem(palette, 330, -40, 11, 0.25)) +
    moved([48, -2], stem(palette, 300, 36, 10, 0.18)) +
    stem(palette, 470, 14, 34, 0);
  const hollow = haze('glow', oval(2, -148, 60), 0xf3ffc0, 0.8) + solid(oval(2, -148, 10, 20), 0xfff3b8);
  return standing(
    320,
    540,
    shadow(110) +
      stems +
      hollow +
      line('M-19-78q19 12 38 0M-8-72l-6 30M4-71l5 26', palette.lacquer, 5) +
      moved([-30, 18], boulder(palette), 0.6),
  );
}

/** Two ends of an arch, and the cut between them suspiciously clean. */
export function brokenBridge({ stone, water }: Palette): Drawing {
  const arch = 'M0 0v-14Q44-58 96-64V-40Q60-34 46 0z';
  const rail = pole('M2-34Q44-78 94-84M2-14v-22M32-40v-20M62-57v-20M93-64v-22', lighter(stone, 0.3), 4);
  const bothEnds = (b: number, half: string) => onLeftFace(iso(-1.9, b), half + moved([244, 0], mirrored(half)));
  const deck = each(15, index => bothEnds(-0.3 + index * 0.04, wash(arch, lighter(stone, index % 2 ? 0.2 : 0.26))));
  const splash = line(oval(0, 8, 44, 18), lighter(water, 0.6), 2, 0.7);
  const side = solid(arch, darker(stone, 0.12)) + rail;
  return standing(340, 170, splash + bothEnds(-0.32, side) + deck + bothEnds(0.28, side));
}

export function boat(palette: Palette, variant: number): Drawing {
  const { wood, water } = palette;
  const hull =
    solid('M-92-34Q-40-6 84-20Q66 22-4 20Q-66 14-92-34z', wood) +
    solid('M-92-34Q-10-44 84-20Q10 10-50-10z', lighter(wood, 0.35)) +
    solid('M-36-8Q-40-62-6-62L30-56Q52-46 46-8Q4 4-36-8z', 0xb99a58) +
    line('M-14-4Q-16-52 6-60M10-3Q10-46 22-57', darker(wood, 0.3), 1.5) +
    solid('M24-4Q22-44 36-46Q48-38 46-8z', darker(wood, 0.55)) +
    pole('M-70-26l-6-56h14', wood, 2.4) +
    redLantern([-62, -66], palette);
  return standing(220, 96, line(oval(0, 8, 100, 24), lighter(water, 0.6), 2, 0.6) + mirrored(hull, variant === 1));
}

export function sedan({ lacquer, gold, wood }: Palette): Drawing {
  const curtain = onLeftFace(
    iso(-0.3, 0.28, 14),
    solid(rect(6, -60, 26, 54), darker(lacquer, 0.3)) + line(oval(19, -36, 7), gold, 2),
  );
  const carry = (a: number) => pole(`M${iso(a, 1, 30)}L${iso(a, -1, 30)}`, wood, 4);
  return standing(
    190,
    150,
    carry(-0.34) + block(0.3, 0.28, 70, lacquer, 10) + curtain + carry(0.34) + roof(0.44, 0.42, 78, lacquer, gold, 34),
  );
}

export const drum = ({ lacquer, wood, plaster, gold }: Palette): Drawing =>
  standing(
    140,
    132,
    shadow(58) +
      pole('M-36 6L24-60M36 10L-24-60M-30-6h60', wood, 6) +
      solid('M-14-122h30a34 40 0 0 1 0 80h-30z', lacquer) +
      solid(oval(-14, -82, 32, 40), plaster) +
      line(oval(-14, -82, 26, 33), gold, 2) +
      wash('M-14-98a8 8 0 0 1 0 16a8 8 0 0 0 0 16a14 16 0 0 1 0-32z', lacquer),
  );

export function censer({ gold, stone, plaster }: Palette): Drawing {
  const bronze = darker(gold, 0.35);
  return standing(
    140,
    200,
    shadow(62) +
      block(0.38, 0.38, 10, stone) +
      pole('M-22-34l-6 24M22-34l6 24M0-30v28M-34-66q-14-6-8-24M34-66q14-6 8-24', bronze, 6) +
      solid('M-36-70Q-44-26 0-26T36-70z', bronze) +
      solid(oval(0, -70, 37, 11), darker(stone, 0.3)) +
      line('M-30-50q30 14 60 0', gold, 2.4) +
      line('M0-70v-48', 0xb8432f, 3) +
      line('M0-124q-14-16 0-32t-2-36', plaster, 4, 0.6) +
      wash(oval(0, -119, 3), FLAME),
  );
}

/** Asleep in its own coils. */
export function serpent({ water, rock, bloom, gold }: Palette): Drawing {
  const belly = lighter(water, 0.45);
  const body = (d: string, width: number) =>
    line(d, darker(rock, 0.4), width + 4) +
    line(d, belly, width) +
    moved([0, -width * 0.13], line(d, SNOW, width * 0.72)) +
    moved([0, -width * 0.3], `<g stroke-dasharray="2 20">${line(d, water, 8)}</g>`);
  const coil = (y: number, radius: number, width: number) => body(oval(0, y, radius, radius * 0.38), width);
  const head =
    pole('M10-34l26-44l20-10M30-68l-4-26M-12-36l8-44l14-16', lighter(gold, 0.4), 6) +
    solid('M20-34l40-8l-18 20l26 8l-26 10l14 20l-36-4z', belly) +
    solid('M36-16Q30-44-8-42Q-34-40-46-20Q-76-20-84-4Q-88 18-56 22Q-10 34 22 18Q38 6 36-16z', SNOW, 2) +
    line('M-34-16q12 10 26 0M-80 8q30 10 58 4M-72-8h3', darker(rock, 0.4), 2.6) +
    line('M-62 4Q-96 20-104 58T-140 84M-46 10Q-50 60-22 78', lighter(gold, 0.2), 3);
  const towels = solid('M-112 66l14-20l10 26l-14 8z', bloom, 1) + solid('M-44 50l14 18l-12 20l-14-18z', 0x5f9ac0, 1);
  return standing(
    480,
    290,
    shadow(230) +
      body('M130 20Q214 20 204-40Q198-70 218-92', 22) +
      coil(-20, 146, 62) +
      coil(-64, 128, 54) +
      coil(-106, 104, 48) +
      body('M84-126Q140-236 50-232Q-10-228-44-166', 46) +
      moved([-56, -150], head + towels, 1.2),
  );
}

export function frozenMonk({ water, gold }: Palette): Drawing {
  const monk =
    solid('M-18-4L-14-62h28L18-4z', darker(gold, 0.1)) +
    solid(oval(0, -76, 14), 0xf0d5b8) +
    line(`M-7-79h2M5-79h2${oval(0, -70, 2.4)}M14-56l14-16`, 0x2e2a26, 2);
  return standing(
    130,
    150,
    `${shadow(58)}${monk}<g opacity=".55">${block(0.34, 0.34, 112, lighter(water, 0.3))}</g>${line('M-34-84l16-12M-34-68l24-18', SNOW, 3)}`,
  );
}

export function sail(palette: Palette, variant: number): Drawing {
  const { wood, lacquer, plaster } = palette;
  const cloth = variant === 0 ? lighter(lacquer, 0.15) : darker(plaster, 0.04);
  const panel = (index: number) => {
    const [top, left, right] = [-400 + index * 58, -44 - index * 9, 84 + index * 11];
    const batten = `M${left} ${top + 16}L${right} ${top - 26 + index * 10}`;
    return (
      solid(`${batten}q-2 36 11 68L${left - 9} ${top + 74}q10-30 9-58z`, darker(cloth, (index % 2) * 0.07)) +
      pole(batten, wood, 3)
    );
  };
  return standing(
    320,
    470,
    shadow(70) +
      line('M0-440L-130 10M0-440L120 30', darker(wood, 0.3), 1.4) +
      block(0.26, 0.26, 22, wood) +
      pole('M0-20v-430', wood, 9) +
      each(5, panel) +
      solid('M2-464q26-4 52 10q-26 2-52 12z', lacquer),
  );
}

export function scales(palette: Palette): Drawing {
  const { gold, wood } = palette;
  const pan = line('M0 0l-26 66M0 0l26 66', darker(gold, 0.4), 1.4) + solid('M-30 66h60q-6 16-30 16t-30-16z', gold);
  return standing(
    220,
    200,
    shadow(60) +
      block(0.3, 0.3, 14, wood) +
      pole('M0-14v-164', palette.lacquer, 7) +
      moved([-72, -146], moved([0, 64], jar(palette), 0.8) + pan) +
      moved([72, -182], pan) +
      pole('M-76-145L76-183', gold, 5) +
      solid(oval(0, -164, 8), gold),
  );
}
