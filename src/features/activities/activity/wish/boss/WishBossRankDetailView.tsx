import { wishSlip } from '#art/dress/activities';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Nested, prefab } from '#engine';
import { ERankType, EWindowType } from '#enums';
import { getRankTopText } from '#features/social/rank/rankTexts';
import type { RankV2Entry } from '#protocol/rankV2';
import { ListView } from '#ui/kit/list';
import { Dressed, Popup } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { type RankRow, type RankWording, rankRowOf } from '#ui/people/RankRow';
import { WishWindow } from '../WishWindow';

const WIDTH = 490;

/** Who has hurt the boss most in this run. */
export class WishBossRankDetailView extends WishWindow {
  listView!: ListView<RankV2Entry, RankWording>;
  own!: RankRow;

  protected override showRecord(): void {
    const { ranks = [], my } = dal.rank.getRankInfo(ERankType.WISH_BOSS) ?? {};
    const wording: RankWording = {
      caption: getRankTopText(ERankType.WISH_BOSS),
      value: ({ value }) => FormatResValue(value),
    };
    this.listView.InitWithNum(ranks.length, ranks, wording);
    this.own.showOwn(my, wording);
    this.own.head.updateView(dal.session.playerInfo ?? undefined, () =>
      WindowKit.instance.OpenWindow(EWindowType.SETTING),
    );
  }
}

const row = rankRowOf(WIDTH);

export default prefab(WishBossRankDetailView, f => (
  <Popup add={<Dressed dress={wishSlip} />} title="#wish.boss.rank" gap={space.small}>
    <ListView name="Ranks" bind={f.listView} m_CellGameObject={row} m_WholeLines={true} width={WIDTH} height={560} />
    <Nested of={row} name="Own" bind={f.own} />
  </Popup>
));
