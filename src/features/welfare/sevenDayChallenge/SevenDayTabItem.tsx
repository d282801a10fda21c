import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Component, type Label, Mask, Nested, prefab, Sprite } from '#engine';
import { type ESevenDayType, EWindowType } from '#enums';
import { RedDot, Title } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { WindowKit } from '#ui/kit/WindowKit';
import { TimeLeft, type TimeLeftComp } from '#ui/kit/widgets/TimeLeft';
import { art, BANNER } from './art';
import { type HeadlineFigure, type HeadlineName, headlineFigure, headlineName } from './Headline';
import { type PrizeTrack, prizeTrack } from './PrizeTrack';
import { showTime } from './showTime';

/** A challenge in the list: its banner leads to its screen, and its track lies below. */
export class SevenDayTabItem extends Component {
  button!: Button;
  ground!: Sprite;
  figure!: HeadlineFigure;
  title!: Label;
  prizeName!: HeadlineName;
  time!: TimeLeftComp;
  track!: PrizeTrack;
  dot!: RedPointComponent;

  updateView(sevenDayType: ESevenDayType): void {
    this.node.name = `Challenge${sevenDayType}`;
    this.ground.picture = art.banner(sevenDayType);
    this.title.text = Locale(`sevenDay.name${sevenDayType}`);
    for (const part of [this.figure, this.prizeName, this.track]) part.show(sevenDayType);
    showTime(this.time, sevenDayType);
    this.dot.updateTypeList([`sevenDayChallenge-${sevenDayType}`]);
    this.button.onClick = () => WindowKit.instance.OpenWindow(EWindowType.SEVEN_DAY_MAIN, { sevenDayType });
  }
}

export const sevenDayTabItem = prefab(SevenDayTabItem, f => (
  <Column>
    <Sprite name="BtnEnter" bind={f.ground} {...BANNER} add={<Button bind={f.button} />}>
      <Box right={4} top={4} bottom={4} width={250} add={<Mask />}>
        <Nested of={headlineFigure} bind={f.figure} scale={0.85} y={-62} />
      </Box>
      <Column left={28} centerY={0} gap={space.small} align="start">
        <Title bind={f.title} tone="light" />
        <Nested of={headlineName} bind={f.prizeName} />
        <TimeLeft bind={f.time} />
      </Column>
      <RedDot bind={f.dot} right={4} top={4} />
    </Sprite>
    <Nested of={prizeTrack} bind={f.track} />
  </Column>
));
