import { charredBoard } from '#art/dress/lists';
import { space } from '#art/theme';
import { Box, Column, Fill, Nested, prefab, Row, whole } from '#engine';
import { EWindowType } from '#enums';
import { GlyphButton } from '#ui/kit/look';
import { dressedTabs, TabListComp, TabPanelComp } from '#ui/kit/tab';
import { WindowKit } from '#ui/kit/WindowKit';
import { art } from './art';
import { type EternalPinnacleGroupSelect, groupSelect } from './EternalPinnacleGroupSelect';
import { drawNumber, drawZones } from './placeholders';
import { Unheld } from './Unheld';

const tabs = ['standings', 'matches'].map(key => ({ key, text: `#pinnacle.${key}` }));

/** A zone's groups, and the doors to the side windows. */
export class EternalPinnacleGroupStagePanel extends TabPanelComp {
  groupSelectItem!: EternalPinnacleGroupSelect;

  override start(): void {
    this.groupSelectItem.showSelectView(drawZones(), { defaultKey: drawNumber() });
  }

  onClick_BtnGuessingRecord(): void {
    WindowKit.instance.OpenWindow(EWindowType.ETERNAL_PINNACLE_GUESSING_RECORD);
  }

  onClick_BtnSchedule(): void {
    WindowKit.instance.OpenWindow(EWindowType.ETERNAL_PINNACLE_SCHEDULING);
  }

  onClick_BtnHonor(): void {
    WindowKit.instance.OpenWindow(EWindowType.ETERNAL_PINNACLE_HONOR);
  }

  onClick_BtnReward(): void {
    WindowKit.instance.OpenWindow(EWindowType.ETERNAL_PINNACLE_REWARD_PREVIEW);
  }
}

export const groupStagePanel = prefab(EternalPinnacleGroupStagePanel, f => (
  <Fill>
    <Column {...whole} gap={space.small}>
      <TabListComp items={dressedTabs(charredBoard, tabs)} selectedKey="standings" />
      <Box grow={1} />
      <Unheld text="pinnacle.noGroups" height={400} picture={art.lots()} />
      <Row gap={space.large} height={100} justify="center">
        <GlyphButton name="BtnGuessingRecord" glyph="ticket" text="#pinnacle.guesses" />
        <GlyphButton name="BtnSchedule" glyph="calendar" text="#pinnacle.schedule" />
        <GlyphButton name="BtnHonor" glyph="medal" text="#pinnacle.honor" />
        <GlyphButton name="BtnReward" glyph="gift" text="#pinnacle.rewards" />
      </Row>
    </Column>
    <Nested of={groupSelect} name="Zones" bind={f.groupSelectItem} right={0} top={4} />
  </Fill>
));
