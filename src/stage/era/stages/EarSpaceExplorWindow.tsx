import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, prefab } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

export interface StageBoxes {
  readonly boxList: readonly tpl.EraStageRewardTpl[];
  readonly stageId: number;
}

interface BoxReward {
  readonly reward: tpl.RewardInfo;
  readonly hadDraw: boolean;
}

class ExplorItemIcon extends ListViewItem<BoxReward> {
  icon!: ItemIcon;

  override OnInitItem(entries: readonly BoxReward[]): void {
    const { reward, hadDraw } = entries[this._index];
    this.icon.updateView(iconOf(reward, { canTouch: true, iconStatus: { hadDraw } }));
  }
}

const rewardIcon = prefab(ExplorItemIcon, f => (
  <Box width={90} height={90}>
    <Icon bind={f.icon} scale={0.8} />
  </Box>
));

/** All that some boxes of a stage hold, and what of it has been found. */
export class EarSpaceExplorWindow extends UIBaseWindow<StageBoxes> {
  listView!: ListView<BoxReward>;

  protected override initView(): void {
    const { boxList, stageId } = this.initData;
    const drawn = dal.era.gethadDraw(stageId);
    const entries = boxList.flatMap(box =>
      elements(box, 'rewards').map(reward => ({ reward, hadDraw: drawn.includes(box.boxId()) })),
    );
    this.listView.InitWithNum(entries.length, entries);
  }
}

export default prefab(EarSpaceExplorWindow, f => (
  <Popup title="#base.expore.rewarad">
    <ListView
      bind={f.listView}
      m_CellGameObject={rewardIcon}
      m_Row={5}
      m_Spacing={12}
      m_SpacingBetween={6}
      height={200}
    />
  </Popup>
));
