import { charredBoard } from '#art/dress/lists';
import { space } from '#art/theme';
import { Box, Column, Fill, Nested, prefab, Row, whole } from '#engine';
import { EWindowType } from '#enums';
import { GlyphButton } from '#ui/kit/look';
import { dressedTabs, TabListComp, TabPanelComp } from '#ui/kit/tab';
import { WindowKit } from '#ui/kit/WindowKit';
import { type EternalPinnacleGroupSelect, groupSelect } from '../EternalPinnacleGroupSelect';
import { drawNumber, drawZones } from '../placeholders';
import { historyView } from './EternalPinnacleHistoryView';
import { rankListView } from './EternalPinnacleRankListView';

const tabs = [
  { key: 'ranks', text: '#pinnacle.ranks', contentPrefab: rankListView },
  { key: 'history', text: '#pinnacle.history', contentPrefab: historyView },
];

/** The best of this season, and the champions of the past ones. */
export class EternalPinnacleHallMainPanel extends TabPanelComp {
  tab!: TabListComp;
  groupSelectItem!: EternalPinnacleGroupSelect;

  override start(): void {
    this.groupSelectItem.showSelectView(drawZones(), { defaultKey: drawNumber() });
    this.tab.onSelectChangeEvent((key, panel) => panel?.updateView(key));
  }

  onClick_BtnRongYu(): void {
    WindowKit.instance.OpenWindow(EWindowType.ETERNAL_PINNACLE_HONOR);
  }

  onClick_BtnReward(): void {
    WindowKit.instance.OpenWindow(EWindowType.ETERNAL_PINNACLE_REWARD_PREVIEW);
  }
}

export const hallPanel = prefab(EternalPinnacleHallMainPanel, f => (
  <Fill>
    <Column {...whole} gap={space.small}>
      <TabListComp
        name="HallTabs"
        bind={f.tab}
        items={dressedTabs(charredBoard, tabs)}
        selectedKey="ranks"
        isShowContent={true}
      />
      <Box name="ContentLayer" grow={1} />
      <Row gap={space.large} height={100} justify="center">
        <GlyphButton name="BtnRongYu" glyph="medal" text="#pinnacle.honor" />
        <GlyphButton name="BtnReward" glyph="gift" text="#pinnacle.rewards" />
      </Row>
    </Column>
    <Nested of={groupSelect} name="Zones" bind={f.groupSelectItem} right={0} top={4} />
  </Fill>
));
