import { color, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Mask, type Node, prefab, RichText, Sprite, tween } from '#engine';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { hudArt } from '../hud/art';
import { captureText } from './captureText';

const STRIP = { width: 560, height: 36 };
/** Pixels a second. */
const SPEED = 100;

/** Carries the own side's captures and losses across the screen, one after the other. */
export class SlgMarQueeScripts extends UIBasePanel {
  strip!: Node;
  line!: RichText;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.announcements.evtPopMessageBuilding, () => {
      if (!this.strip.active) this.playNext();
    });
  }

  private playNext(): void {
    const notice = dal.league.announcements.getPopMessageBuildingData();
    this.strip.active = notice !== undefined;
    if (!notice) return;
    const { node } = this.line;
    this.line.text = captureText(notice);
    node.layoutNow();
    node.x = STRIP.width / 2;
    const distance = STRIP.width + node.width;
    tween(node)
      .by(distance / SPEED, { x: -distance })
      .call(() => this.playNext())
      .start();
  }
}

export const marquee = prefab(SlgMarQueeScripts, f => (
  <Box {...STRIP}>
    <Sprite
      name="CaptureLine"
      bindNode={f.strip}
      picture={hudArt.band(color.nightDeep)}
      width={680}
      height={STRIP.height}
      active={false}
    >
      <Box {...STRIP} add={<Mask />}>
        <RichText
          bind={f.line}
          anchorX={0}
          fontSize={textSize.small}
          color={color.white}
          outlineColor={0x343450}
          outlineWidth={2}
          wrap={false}
        />
      </Box>
    </Sprite>
  </Box>
));
