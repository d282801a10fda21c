import { color, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Box, Component, Fill, Mask, type Node, prefab, RichText, Shapes, stopTweens, tween, whole } from '#engine';
import { SafeArea } from '../adapt/SafeArea';

/** Pixels a second. */
const SPEED = 100;

/**
 * The system's notices, one after the other. They run along the lower edge of the main screen's top bar, where they cover
 * nothing, and windows lie over them.
 */
export class Marquee extends Component {
  static override readonly single = true;

  /** All that can be seen of it. */
  bar!: Node;
  mask!: Node;
  tipsLabel!: RichText;

  protected override onLoad(): void {
    dal.chat.evtMarqueeStartUpdate.attach(this.begin, this);
    UIRoot.instance.evtMarquee.attach(this.setShown, this);
  }

  protected override onDestroy(): void {
    dal.chat.evtMarqueeStartUpdate.detachForObject(this);
    UIRoot.instance.evtMarquee.detachForObject(this);
  }

  private setShown(isShown: boolean): void {
    this.node.opacity = isShown ? 255 : 0;
  }

  /** While it runs it fetches the next notice by itself. */
  private begin(): void {
    if (!this.bar.active) this.playNext();
  }

  private playNext(): void {
    const notice = dal.chat.getNextMarqueeMsg();
    this.bar.active = notice !== '';
    if (notice) this.play(textOf(notice));
  }

  private play(text: string): void {
    const { node } = this.tipsLabel;
    this.tipsLabel.text = `<outline width=2 color=#343450FF>${text}</outline>`;
    this.node.layoutNow();
    const way = this.mask.width + node.width;
    stopTweens(node);
    node.position = { x: 0, y: 0 };
    tween(node)
      .to(way / SPEED, { x: -way })
      .call(() => this.playNext())
      .start();
  }
}

/** A notice that cannot be read passes as an empty one, and the next ones still come. */
function textOf(notice: string): string {
  try {
    return dal.chat.getChatSystemMsg(JSON.parse(notice), true);
  } catch (error) {
    console.warn('A notice cannot be read:', notice, error);
    return '';
  }
}

export const marquee = prefab(Marquee, f => (
  <Fill add={<SafeArea />}>
    <Box bindNode={f.bar} left={112} right={10} top={101} height={25} active={false}>
      <Shapes shapes={[{ kind: 'box', radius: 12, fill: color.nightDeep, fillOpacity: 0.82 }]} {...whole} />
      <Box bindNode={f.mask} left={18} right={18} top={0} bottom={0} anchorX={1} add={<Mask />}>
        <RichText bind={f.tipsLabel} anchorX={0} fontSize={textSize.small} color={0xffffff} wrap={false} />
      </Box>
    </Box>
  </Fill>
));
