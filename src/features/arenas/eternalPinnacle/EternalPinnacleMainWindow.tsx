import { charredBoard } from '#art/dress/lists';
import { space } from '#art/theme';
import { Box, Column, prefab, Row, type Sprite, whole } from '#engine';
import { EHeadResType } from '#enums';
import { Counter } from '#ui/items/counters';
import { FullWindow } from '#ui/kit/look';
import { dressedTabs, TabListComp, TabPanelComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';
import { knockoutPanel } from './bracket/EternalPinnacleKnockoutPanel';
import { groupStagePanel } from './EternalPinnacleGroupStagePanel';
import { hallPanel } from './hall/EternalPinnacleHallMainPanel';
import { Unheld } from './Unheld';

class EternalPinnacleShopPanel extends TabPanelComp {}

const shopPanel = prefab(EternalPinnacleShopPanel, () => (
  <Column {...whole}>
    <Row justify="end">
      <Counter resType={EHeadResType.LING_SHI} />
    </Row>
    <Box grow={1} />
    <Unheld text="pinnacle.noGoods" height={460} picture={art.stall()} />
  </Column>
));

const panels = { groups: groupStagePanel, knockout: knockoutPanel, hall: hallPanel, shop: shopPanel };
const tabs = Object.entries(panels).map(([key, contentPrefab]) => ({
  key,
  text: `#pinnacle.${key}`,
  contentPrefab,
}));

/** A tournament that has its screens, but neither a server nor a card in the arena centre. */
export class EternalPinnacleMainWindow extends UIBaseWindow {
  background!: Sprite;
  stages!: TabListComp;

  protected override onLoad(): void {
    super.onLoad();
    this.stages.onSelectChangeEvent(key => {
      this.background.picture = key === 'knockout' || key === 'hall' ? art.stairs() : art.ring();
    });
  }
}

export default prefab(EternalPinnacleMainWindow, f => (
  <FullWindow title="#pinnacle.title" background={art.ring()} bindBackground={f.background} gap={space.medium}>
    <TabListComp
      name="Stages"
      bind={f.stages}
      items={dressedTabs(charredBoard, tabs)}
      selectedKey="groups"
      isShowContent={true}
    />
    <Box name="ContentLayer" grow={1} />
  </FullWindow>
));
