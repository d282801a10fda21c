import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import type { RewardItem } from '#core/text/rewards';
import { sumOfRows } from '#core/text/rewards';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, Grid, type Label, type Node, prefab, Scroll } from '#engine';
import type { EMonthFundType } from '#enums';
import { showInGrid } from '#ui/items/lines';
import { Inset, Popup, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

interface MonthFundRewardItemsInfo {
  readonly title: string;
  readonly rewards: readonly RewardItem[];
}

export class MonthFundRewardItems extends Component {
  title!: Label;
  icons!: Node;

  show({ title, rewards }: MonthFundRewardItemsInfo): void {
    this.title.text = title;
    showInGrid(this.icons, rewards);
  }
}

const rewardLine = prefab(MonthFundRewardItems, f => (
  <Inset gap={space.tight} padding={[8, 14, 12, 14]}>
    <Title bind={f.title} size="small" tone="gold" />
    <Grid bindNode={f.icons} gap={space.small} />
  </Inset>
));

/** All that a month fund pays: each choice, and the sum of the other days. */
export class MonthFundRewardView extends UIBaseWindow<EMonthFundType> {
  lines!: Node;

  protected override initView(): void {
    const days = dal.tploader.monthFunRewardsTpl.getTpl(this.initData);
    const choices = days
      .filter(row => row.optional() !== 0)
      .map(row => ({
        title: LocaleFormat('month_fund_preivew_title_1', row.day()),
        rewards: sumOfRows(elements(row, 'rewards')),
      }));
    const fixed = days.filter(row => row.optional() === 0).flatMap(row => elements(row, 'rewards'));
    const lines = [...choices, { title: Locale('month_fund_preivew_title_2'), rewards: sumOfRows(fixed) }];
    UpdateLayoutItemList(this.lines, rewardLine, lines, (node, line) =>
      node.getComponent(MonthFundRewardItems)!.show(line),
    );
  }
}

export default prefab(MonthFundRewardView, f => (
  <Popup title="#fund.preview">
    <Scroll height={690}>
      <Column bindNode={f.lines} gap={space.tight} />
    </Scroll>
  </Popup>
));
