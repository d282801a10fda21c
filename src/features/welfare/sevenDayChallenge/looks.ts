import { ESevenDayType, KnownItem } from '#enums';

interface Look {
  readonly tint: number;
  /** When its river is crossed. */
  readonly hour: 'morning' | 'noon' | 'night';
  /** Its picture in "ui/sevenDay" praises the prize. */
  readonly slogan: string;
  /** What waits at the end of its track: a role, or a sky book by its item. */
  readonly prize: { readonly roleId: number } | { readonly itemId: number };
}

const looks: Readonly<Record<number, Look>> = {
  [ESevenDayType.PEOPLE]: { tint: 0x9d3328, hour: 'morning', slogan: 'qttz_txt_zqdtsc', prize: { roleId: 284 } },
  [ESevenDayType.FAIRY]: { tint: 0x43806a, hour: 'noon', slogan: 'qttz_txt_cqkzfs', prize: { roleId: 281 } },
  [ESevenDayType.DEVIL]: {
    tint: 0x47398e,
    hour: 'night',
    slogan: 'qttz_txt_smhfts',
    prize: { itemId: KnownItem.TRIAL_BOOK },
  },
};

export const lookOf = (type: ESevenDayType): Look => looks[type];
