import { ECampType, EGeniusType, EQualityType } from '#enums';

export interface ColorOptions {
  /** For a text with an outline; together with `isDarkColor` the outline itself. */
  readonly isOutline?: boolean;
  /** For light grounds. */
  readonly isDarkColor?: boolean;
  /** Each quality has a colour of its own, where otherwise two share one. */
  readonly isNotRepeat?: boolean;
  readonly isYellow?: boolean;
  readonly isPink?: boolean;
}

type Shades = readonly [plain: number, dark: number, outlined: number, outline: number];

const YELLOW: Shades = [0xffe42c, 0xc58d35, 0xffe56e, 0x63490c];
const PINK: Shades = [0xff7fc4, 0xff4e74, 0xffc2e7, 0xc52daa];
const GRADES: readonly Shades[] = [
  [0xa1a1a1, 0x666671, 0xdee0e6, 0x434752],
  [0x64c267, 0x0c9556, 0x77e37e, 0x355e23],
  [0x32c8f9, 0x0b8ddd, 0x9ecbff, 0x232c5e],
  [0xc262ff, 0x8b3ddc, 0xd38fff, 0x4d235e],
  [0xffa943, 0xd97000, 0xffcc82, 0x5e3723],
  [0xff5a5d, 0xe72934, 0xff97a3, 0x611d2e],
  [0xd5d1ff, 0xbd5bb9, 0xd5d1ff, 0x5639c2],
];

function shadesOf(quality: EQualityType, { isYellow, isPink, isNotRepeat }: ColorOptions): Shades {
  if (isYellow) return YELLOW;
  if (isPink) return PINK;
  const grade = isNotRepeat || quality === EQualityType.NONE ? quality : Math.floor(quality / 2 + 1);
  return GRADES[Math.min(grade, GRADES.length - 1)];
}

export function getCommonQualityColor(quality: EQualityType, options: ColorOptions = {}): number {
  const [plain, dark, outlined, outline] = shadesOf(quality, options);
  if (options.isOutline) return options.isDarkColor ? outline : outlined;
  return options.isDarkColor ? dark : plain;
}

export const getRoleQualityColor = (quality: EQualityType, isOutline = false): number =>
  getCommonQualityColor(quality, { isOutline });

/** For dark grounds. */
export const getRoleEquipColorLight = (quality: EQualityType): number => getCommonQualityColor(quality);

/** The quality whose colour a genius borrows. */
const LOOKS_LIKE: { readonly [Genius in EGeniusType]?: EQualityType } = {
  [EGeniusType.BING]: EQualityType.FANTI,
  [EGeniusType.YI]: EQualityType.LIANTI,
  [EGeniusType.JIA]: EQualityType.ZHUHUN,
};

export const getRoleGeniusColor = (genius: EGeniusType, options?: ColorOptions): number =>
  getCommonQualityColor(LOOKS_LIKE[genius] ?? EQualityType.NONE, {
    ...options,
    isYellow: genius === EGeniusType.CHAO_JIA,
    isPink: genius === EGeniusType.CHAO_CHAO_JIA,
  });

const CAMPS: { readonly [Camp in ECampType]?: number } = {
  [ECampType.WARRIOR]: 0xc8503c,
  [ECampType.ZEN]: 0xc58d35,
  [ECampType.TAOISM]: 0x2f9474,
  [ECampType.CONFUCIANIST]: 0x3f78b8,
  [ECampType.FAIRY]: 0x3fa6b8,
  [ECampType.EMPEROR]: 0x8b5ac8,
};

export const getCampLabelColor = (camp: ECampType): number => CAMPS[camp] ?? getCommonQualityColor(EQualityType.NONE);
