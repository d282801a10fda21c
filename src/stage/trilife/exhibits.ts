import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

export const exhibits: Exhibits = {
  TrilifeRanking: { taps: ['BtnTrilife', 'TrilifeRankChangeWindow BtnClose'] },
  TRILIFE_RANK_CHANGE: {
    open: () =>
      WindowKit.instance.OpenWindow(EWindowType.TRILIFE_RANK_CHANGE, {
        old: { oldRank: 3, oldStar: 30 },
        cur: { rank: 5, value: 34 },
      }),
  },
};
