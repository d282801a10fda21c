import { Box, Button, Component, prefab } from '#engine';
import { EWindowType } from '#enums';
import { MeskButton } from '#ui/kit/button';
import { SpineKit } from '#ui/kit/effect';
import { RedDot } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { WindowKit } from '#ui/kit/WindowKit';

/** The chest that leads to a medal's prizes. */
export class PrizeBox extends Component {
  dot!: RedPointComponent;

  show(medal: number): void {
    this.dot.updateTypeList([`factionMadal-${medal}`]);
    this.getComponent(Button)!.onClick = () =>
      WindowKit.instance.OpenWindow(EWindowType.FACTION_MEDAL_PRIZE, { type: medal });
  }
}

export const prizeBox = prefab(PrizeBox, f => (
  <Box width={88} height={88} add={[<Button />, <MeskButton />]}>
    <SpineKit path="spine/ui/box_renwu" animation="jin-close" isLoop={true} scale={0.85} floating={true} />
    <RedDot bind={f.dot} right={0} top={0} />
  </Box>
));
