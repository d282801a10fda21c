import { ECampType } from '#enums';
import { pick } from '../chance';
import type { Person } from '../people/traits';
import { onBothSides } from '../shapes';
import { path } from '../svg';
import { inked, line } from './rig';

/** What a person wears. The waist is at -88, the shoulders at -128; the sleeve hangs from (0, 0) to the hand at 48. */
export interface Outfit {
  readonly skirt: string;
  readonly chest: string;
  readonly sleeve: string;
}

const robe = (d: string) => inked('url(#robe)', d);
const trim = (d: string) => inked('url(#trim)', d, 1.2);
const gold = (d: string) => inked('url(#metal)', d, 1.1);
const linen = (d: string) => inked('#fbf7ec', d, 1.1);
const fold = (d: string) => line('#1f1c1b', d, 1, 0.35);
const stitch = (d: string) => line('#edc66e', d, 1.2, 0.9);
const shade = (d: string) => path(d, 'fill="#140c10" opacity=".16"');

const trunk =
  robe('M-11-137C-20-134-28-131-29-122L-21-84H21L29-122C28-131 20-134 11-137z') +
  shade('M14-135C22-132 28-130 29-122L21-84H10C18-100 18-120 14-135z');
const collar =
  inked('url(#skin)', 'M-9-144h18v10L-2-120-9-134z', 0.8) +
  linen('M-11-139L-2-124 11-139l3 2L-3-116-14-137z') +
  trim(
    'M-14-138L-2-118-7-112-19-134zM13-139C8-122-4-104-19-92l-2-8C-8-112 2-124 7-134l6-5 6 5C12-116 0-100-14-88l-5-4',
  );
const sash = trim('M-23-96Q0-91 23-96v14Q0-77-23-82z') + stitch('M-22-89Q0-84 22-89');
const pendant =
  line('#c23a2b', 'M14-82v18M14-54l-3 16M14-54l3 16M14-54v17', 1.5) +
  inked('url(#gem)', 'M14-65a5.5 5.5 0 1 0 .1 0z', 0.9);
const clouds = (y: number, x: number) =>
  onBothSides(stitch(`M${x} ${y}c-7 0-7-8-1-8c0-7 10-7 10 0c7-2 8 8 1 8c-4 0-5-4-2-4`));

const wideSleeve =
  robe('M-9-4C-14 10-13 28-13 44C0 52 16 62 32 62C32 40 18 14 10-4Q0-12-9-4z') +
  shade('M8 4C16 22 30 42 31 61L18 58C18 40 12 22 8 4z') +
  trim('M-13 44C0 52 16 62 32 62l-1-8C16 53 2 44-13 36z') +
  fold('M0 8q1 16 6 32');

const scales = [0, 1, 2].map(row => `M${-20 - row * 4} ${-72 + row * 10}${'q3 6 6 0'.repeat(3)}`).join('');

const armor: Outfit = {
  skirt:
    robe('M-22-88C-30-66-38-48-42-32Q0-22 42-32C38-48 30-66 22-88z') +
    onBothSides(trim('M-22-88C-30-72-35-58-38-46Q-24-36-8-42L-4-86z') + stitch(`${scales}M-35-48Q-23-40-10-45`)) +
    robe('M-9-84h18l2 52L0-22l-11-10z') +
    stitch('M-6-36l6 7 6-7'),
  chest:
    trunk +
    collar +
    gold('M-22-122Q0-112 22-122L19-96Q0-90-19-96z') +
    line('#6f4a16', 'M-20-106Q0-99 20-106M-12-118v24M12-118v24', 0.9) +
    inked('url(#gem)', 'M-2-115a7.5 7.5 0 1 0 .1 0z', 1.2) +
    trim('M-15-140Q0-130 15-140l4 8Q0-116-19-132z') +
    sash +
    gold('M-10-97h18l3 9-12 10-12-10z'),
  sleeve:
    robe('M-10-4C-15 10-13 24-9 32H9C14 22 15 10 10-4z') +
    gold('M-10 27h20L7 45H-7z') +
    trim('M-15 6h30l1 11Q0 24-16 17z') +
    gold('M-16 9C-18-16 18-16 16 9Q0 16-16 9z'),
};

const leather = (d: string) => inked('#5a3a26', d, 1.1);

/** For those who would rather be quick than safe. */
const tunic: Outfit = {
  skirt:
    onBothSides(robe('M-22-88C-28-68-36-50-42-34Q-24-24-7-30L-1-88z') + trim('M-42-34Q-24-24-7-30l1-7Q-24-32-39-41z')) +
    shade('M22-88C28-68 36-50 42-34l-14 6C26-50 20-70 14-88z') +
    trim('M6-84C16-70 14-56 26-44l6-6C22-60 22-72 14-85zM2-84C6-70 2-60 8-46l7-3C10-62 14-72 10-85z'),
  chest: trunk + collar + leather('M-27-128L19-92l4-7-42-35z') + gold('M-6-118l9 7-5 6-9-7z') + sash,
  sleeve:
    robe('M-10-4C-16 10-15 24-9 32H9C16 22 16 10 10-4Q0-11-10-4z') +
    leather('M-10 26h20L7 45H-7z') +
    stitch('M-8 31l16 4M-7 38l14 3') +
    gold('M-13 3C-13-14 13-14 13 3Q0 8-13 3z'),
};

const kasaya: Outfit = {
  skirt:
    robe('M-22-88C-30-62-36-40-38-16Q0-6 38-16C36-40 30-62 22-88z') +
    fold('M-18-50l-4 36M20-40l2 26') +
    trim('M-23-88H23C30-70 36-50 39-30C14-26-14-40-30-62z') +
    stitch('M-26-74C-10-56 12-46 34-46M-8-86l-8 38M8-86L4-36M20-84l3 54M-14-86C0-70 14-64 29-64'),
  chest:
    trunk +
    collar +
    trim('M12-137C22-134 29-130 29-122L23-84H-23l-1-10C-6-104 6-120 12-137z') +
    stitch('M21-131C14-112 0-96-14-86M8-122l18 8M-4-106l26 12') +
    path(
      'M-15-135C-22-100 16-96 14-135',
      'fill="none" stroke="#4a2412" stroke-width="7" stroke-linecap="round" stroke-dasharray="0 7.4"',
    ) +
    gold('M-2-113a4.5 4.5 0 1 0 .1 0z'),
  sleeve: wideSleeve,
};

/** An open coat over a pale robe. */
const coat: Outfit = {
  skirt:
    linen('M-20-88C-26-60-30-36-30-12Q0-6 30-12C30-36 26-60 20-88z') +
    fold('M-6-70l-3 58M4-70l3 58') +
    onBothSides(
      robe('M-23-90C-30-62-40-36-50-16Q-34-6-17-10C-14-36-12-64-10-90z') +
        trim('M-17-10C-14-36-12-64-10-90h-6C-18-64-21-36-24-9z'),
    ) +
    shade('M23-90C30-62 40-36 50-16l-13 6C32-40 26-66 20-90z') +
    clouds(-18, 31) +
    trim('M-5-84l-3 44 5 4 3-42 3 34 5-3-3-39z'),
  chest:
    trunk +
    collar +
    onBothSides(trim('M-16-136C-19-120-17-102-14-86h-6C-23-102-25-118-22-133z')) +
    sash +
    gold('M-6-94H4v14H-6z'),
  sleeve: wideSleeve,
};

const longRobe: Outfit = {
  skirt:
    robe('M-22-88C-28-60-36-36-42-13Q0-2 44-13C36-36 28-60 22-88z') +
    shade('M22-88C28-60 36-36 44-13l-20 4C22-40 18-64 12-88z') +
    trim('M-42-13Q0-2 44-13l-3-8Q0-11-40-21z') +
    fold('M-16-76l-8 56M18-60l6 40') +
    trim('M-12-84H6l3 46Q-3-30-15-38z') +
    stitch('M-9-44q6 4 12 0M-3-72l5 8-5 8-5-8z') +
    pendant,
  chest: trunk + collar + sash + inked('url(#gem)', 'M-8-93H4v12H-8z', 1),
  sleeve: wideSleeve,
};

const gown: Outfit = {
  skirt:
    linen('M-18-92C-24-56-34-30-44-9Q-30-1-18-6Q-4 0 10-5Q34 2 58-8C38-26 26-56 18-92z') +
    fold('M-20-36l-5 30M0-36v32M22-36l10 32') +
    robe('M-19-94C-24-66-32-46-40-30Q-22-20-4-46Q18-16 46-24C32-44 25-68 19-94z') +
    line('url(#trim)', 'M-38-31Q-22-23-4-48Q18-19 43-25', 4) +
    shade('M19-94C25-68 32-44 46-24l-18-1C22-48 16-70 11-94z') +
    trim('M-4-90C-12-70-6-54-16-34l7 2C0-52-4-70 0-86C6-70 2-60 10-46l6-3C8-62 10-74 3-90z'),
  chest:
    trunk +
    inked('url(#skin)', 'M-9-144h18v8l5 2-14 16-14-16 5-2z', 0.8) +
    linen('M-13-120Q0-124 13-120v20h-26z') +
    onBothSides(trim('M-11-137C-12-124-8-112-4-102h-8C-16-112-19-124-18-134z')) +
    trim('M-24-105Q0-100 24-105l-2 19Q0-81-22-86z') +
    onBothSides(gold('M0-94C-14-106-16-84 0-93z')) +
    inked('url(#gem)', 'M0-98a4 4 0 1 0 .1 0z', 0.8),
  sleeve: linen('M-11 40C0 54 18 74 34 74C34 60 30 50 26 44z') + wideSleeve,
};

export function outfitOf({ camp, isWoman, style, face }: Person): Outfit {
  if (style === 'helmet') return armor;
  if (camp === ECampType.WARRIOR) return face === 'broad' || style === 'crown' ? armor : tunic;
  if (style === 'shaven') return kasaya;
  if (isWoman) return gown;
  return camp === ECampType.CONFUCIANIST || camp === ECampType.ZEN ? longRobe : coat;
}

const cape =
  trim('M-20-134C-34-100-36-60-34-26Q-6-14 20-22Q50-10 84-34C60-56 46-100 22-134z') +
  shade('M-20-134C-34-100-36-60-34-26Q-6-14 20-22L48-20C40-60 30-100 16-134z') +
  fold('M34-96q12 42 28 70');

const pennants = [18, 44]
  .map(
    turn =>
      `<g transform="rotate(${turn} 0 -100)">${line('#4a2a1c', 'M0-100V-218', 2.6)}${robe('M1-216L36-196 28-190 32-180 1-172z')}${gold('M0-228l4 10h-8z')}</g>`,
  )
  .join('');

const halo =
  '<circle cy="-186" r="52" fill="#ffe9a0" fill-opacity=".4" stroke="#d9a63f" stroke-width="3"/>' +
  '<circle cy="-186" r="58" fill="none" stroke="#d9a63f" stroke-width="3" stroke-dasharray="0 9.1" stroke-linecap="round"/>';

const scarf = path(
  'M-72-34C-46-50-64-84-62-116C-60-176 58-180 62-120C64-90 54-66 88-48C50-46 50-84 52-116C50-164-50-164-53-114C-52-84-36-40-72-34z',
  'fill="url(#trim)" fill-opacity=".85" stroke="#3b2c33" stroke-width=".9"',
);

const scabbard = `<g transform="rotate(38 0 -100)">${trim('M-5-168H5v130l-5 6-5-6z')}${gold('M-12-174h24l-4 7H-8zM-4-204h8v7h-8z')}${inked('#4a2a1c', 'M-3-197h6v23h-6z', 1)}${line('#c23a2b', 'M2-202q14 0 20 12', 2.4)}</g>`;

const scrolls = [26, 40]
  .map(
    turn =>
      `<g transform="rotate(${turn} 8 -90)">${inked('#6b3524', 'M5-180h6v10H5z', 1)}${linen('M1-172h14v90H1z')}${trim('M1-160h14v6H1z')}</g>`,
  )
  .join('');

const backs: Readonly<Record<number, readonly string[]>> = {
  [ECampType.WARRIOR]: [cape, '', cape],
  [ECampType.ZEN]: [halo, '', '', halo],
  [ECampType.TAOISM]: [scabbard, ''],
  [ECampType.CONFUCIANIST]: [scrolls, cape, ''],
  [ECampType.FAIRY]: [scarf],
};

/** What is worn or shines behind the body. */
export function backOf({ camp, isWoman, style }: Person, id: number): string {
  if (style === 'helmet') return pennants + cape;
  if (isWoman && camp !== ECampType.WARRIOR) return style === 'veil' ? halo + scarf : pick([scarf, scarf, ''], id);
  return pick(backs[camp] ?? [cape], id + 1);
}
