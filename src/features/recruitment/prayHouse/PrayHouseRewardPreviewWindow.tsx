import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, prefab } from '#engine';
import { EHeadResType } from '#enums';
import { SmallIcon } from '#ui/items/counters';
import type { ListView } from '#ui/kit/list';
import { Inset, Popup } from '#ui/kit/look';
import { TabListComp, tabOfWidth } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type Chance, ChanceGrid } from '../recruit/views/ChanceGrid';
import { bowlNameKey, pools } from './pools';

const TAB_WIDTH = 158;
const TAB_GAP = 4;

/** All that can come out of each bowl, the likeliest first. */
export class PrayHouseRewardPreviewWindow extends UIBaseWindow {
  tabList!: TabListComp;
  listView!: ListView<Chance>;

  protected override onLoad(): void {
    super.onLoad();
    this.tabList.onSelectChangeEvent(key => this.showPool(pools[Number(key)].poolType));
  }

  private showPool(poolType: number): void {
    const { recruitPoolTpl } = dal.tploader;
    const totalRate = recruitPoolTpl.getRecruitPoolAllRate(poolType);
    const chances = recruitPoolTpl.getRecruitPoolAllList(poolType).map(row => ({
      thing: { type: row.itemType(), itemId: row.itemId(), number: row.itemNum() },
      percent: (100 * row.itemRate()) / totalRate,
    }));
    this.listView.InitWithNum(chances.length, chances);
  }
}

export default prefab(PrayHouseRewardPreviewWindow, f => (
  <Popup title="#prayHouse.previewTitle" gap={space.tight}>
    <Box height={56}>
      <TabListComp
        name="Tabs"
        bind={f.tabList}
        tabPre={tabOfWidth(TAB_WIDTH)}
        items={pools.map((_, index) => ({ key: String(index), text: `#${bowlNameKey(index)}` }))}
        selectedKey="0"
        left={0}
        right={0}
      />
      {pools.map(({ ticket }, index) => (
        <SmallIcon
          resType={EHeadResType.GOODS}
          itemId={ticket}
          size={32}
          left={12 + index * (TAB_WIDTH + TAB_GAP)}
          top={16}
        />
      ))}
    </Box>
    <Inset>
      <ChanceGrid bind={f.listView} height={290} />
    </Inset>
  </Popup>
));
