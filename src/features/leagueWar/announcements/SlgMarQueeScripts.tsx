/*
 * Runs capture notices across a strip, one at a time, with a drum beat and a sound for each. An
 * event starts a run only when the strip is hidden; from then on every run starts the next one
 * itself when its text has left the strip. Whether the strip is active is thus the only state that
 * tells a busy banner from an idle one.
 */
import { color, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Mask, type Node, prefab, RichText, Sprite, tween } from '#engine';
import { ESoundType } from '#ui/kit/ESoundType';
import { playSound } from '#ui/kit/playSound';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { isOwnSide } from '../match/ownSide';
import { BANNER, newsArt } from './art';
import { captureText } from './captureText';

/** Between the drum and the banner's end. */
const STRIP = { width: 490, height: 40 };
/** Pixels a second. */
const SPEED = 100;
/** A beat of the drum, in time with its sound. */
const BEAT = { strokes: 3, down: 0.06, up: 0.14, scale: 1.16 } as const;

/** A banner that tells of the own side's captures and losses, one after the other, each with its drum. */
export class SlgMarQueeScripts extends UIBasePanel {
  strip!: Node;
  banner!: Sprite;
  drum!: Node;
  line!: RichText;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.announcements.evtPopMessageBuilding, () => {
      // A notice that comes during a run needs no start of its own, as the end of that run asks
      // for the next one. A second start would set two tweens on the same text.
      if (!this.strip.active) this.playNext();
    });
  }

  private playNext(): void {
    const notice = dal.league.announcements.getPopMessageBuildingData();
    // Hiding the strip when nothing is left also lets the next event start a run.
    this.strip.active = notice !== undefined;
    if (!notice) return;
    const isGood = isOwnSide(notice.leagueId);
    this.banner.picture = newsArt.banner(isGood);
    this.beat(isGood);
    const { node } = this.line;
    this.line.text = captureText(notice);
    // The width read below must be that of the new text, so the layout can't wait.
    node.layoutNow();
    node.x = STRIP.width / 2;
    // The text starts with its left edge at the strip's right end and stops when its right edge
    // reaches the left end. A text 300 wide goes from x 245 to -545, which is 790 pixels in 7.9
    // seconds.
    const distance = STRIP.width + node.width;
    tween(node)
      .by(distance / SPEED, { x: -distance })
      .call(() => this.playNext())
      .start();
  }

  private beat(isGood: boolean): void {
    playSound(isGood ? ESoundType.SLG : ESoundType.SLG_LOSS);
    // A stroke takes 0.06 + 0.14 = 0.2 seconds and ends at scale 1, where the next one starts.
    tween(this.drum).to(BEAT.down, { scale: BEAT.scale }).to(BEAT.up, { scale: 1 }).repeat(BEAT.strokes).start();
  }
}

export const marquee = prefab(SlgMarQueeScripts, f => (
  <Box {...BANNER}>
    <Sprite name="CaptureLine" bindNode={f.strip} bind={f.banner} {...BANNER} active={false}>
      <Box {...STRIP} x={32} y={1} add={<Mask />}>
        <RichText
          bind={f.line}
          anchorX={0}
          fontSize={textSize.body}
          color={color.white}
          bold={true}
          outlineColor={0x343450}
          outlineWidth={2}
          wrap={false}
        />
      </Box>
      <Sprite bindNode={f.drum} picture={newsArt.drum()} width={72} height={75} x={-270} y={-2} />
    </Sprite>
  </Box>
));
