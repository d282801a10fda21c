import { fernLeaf } from '#art/dress/towers';
import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { prefab, Row } from '#engine';
import { ERankType, EWindowType } from '#enums';
import { Card, SmallButton, Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RankWording } from '#ui/people/RankRow';
import { RankLayout, RankWindow } from '../shared/RankWindow';
import { art } from './art';

/** The ranking by stars. Whoever opens this window has requested the list already. */
export class OpenChaoticStarRankWindow extends RankWindow {
  protected get rankType(): ERankType {
    return ERankType.RECLAIM;
  }

  protected get wording(): RankWording {
    return { caption: Locale('reclaim.stars'), value: ({ value }) => String(value) };
  }

  onClick_BtnRankRewards(): void {
    WindowKit.instance.OpenWindow(EWindowType.XIAN_YUAN_REWARD_VIEW, this.rankType);
  }
}

export default prefab(OpenChaoticStarRankWindow, f => (
  <RankLayout title="#reclaim.rank" background={art.world(1)} dress={fernLeaf} bindList={f.listView} bindOwn={f.own}>
    <Card padding={[14, 22, 16, 26]}>
      <Row gap={space.small}>
        <Text text="#kaituo.rank.titleindex" size="small" tone="soft" grow={1} />
        <SmallButton name="BtnRankRewards" text="#reclaim.rankRewards" />
      </Row>
    </Card>
  </RankLayout>
));
