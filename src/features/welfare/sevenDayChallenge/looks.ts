import type { MoodName } from '#art/scenes/moods';
import { ESevenDayType } from '#enums';

interface Look {
  readonly tint: number;
  readonly mood: MoodName;
  /** Its picture in "ui/sevenDay" praises the prize. */
  readonly slogan: string;
  /** What waits at the end of its track: a role, or a sky book by its item. */
  readonly prize: { readonly roleId: number } | { readonly itemId: number };
}

const looks: Readonly<Record<number, Look>> = {
  [ESevenDayType.PEOPLE]: { tint: 0x9d3328, mood: 'autumn', slogan: 'qttz_txt_zqdtsc', prize: { roleId: 284 } },
  [ESevenDayType.FAIRY]: { tint: 0x43806a, mood: 'spring', slogan: 'qttz_txt_cqkzfs', prize: { roleId: 281 } },
  [ESevenDayType.DEVIL]: { tint: 0x47398e, mood: 'spirit', slogan: 'qttz_txt_smhfts', prize: { itemId: 5202 } },
};

export const lookOf = (type: ESevenDayType): Look => looks[type];
