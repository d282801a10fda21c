import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Locale } from '#core/text/Locale';
import { Box, Component, type Label, type Node, prefab, Row, Sprite, stopTweens, tween } from '#engine';
import { ESpineBundleNameType } from '#ui/kit/effect/SuperSpineKit';
import { Text } from '#ui/kit/look';
import { art } from '../art';

export const HEAD_SIZE = 104;
const FACE = { width: 88, height: 88 };
/** From here on an icon is no person but a picture with writing, and has no name. */
const FIRST_WRITTEN_ICON = 20001;
const BLINK_SECONDS = 0.5;
/** How long a face shows what it thinks. */
const MOOD_SECONDS = 1.1;

/** A head wherever it stands: in the list, under the finger, on a slot or in the editor. */
export class RelationHead extends Component {
  mat!: Sprite;
  icon!: I18nSprite;
  tips!: Label;
  nameNode!: Node;
  nickName!: Label;
  verdict!: Sprite;
  mood!: Sprite;
  pin!: Node;
  /** Pinned up by hand, it hangs a little askew. */
  private _tilt = 0;

  show(icon: number, tint: number = color.gold): void {
    this.showPicture(icon);
    this.mat.tint = tint;
    this.showName(icon < FIRST_WRITTEN_ICON ? Locale(`personal.${icon}.name`) : '');
  }

  /** Like `show`, but what is no person is described by a text. */
  describe(icon: number, tint?: number): void {
    this.show(icon, tint);
    if (icon < FIRST_WRITTEN_ICON) return;
    this.icon.node.active = false;
    this.tips.text = Locale(`person.${icon}.tips`);
  }

  showStranger(): void {
    this.icon.node.active = false;
    this.mat.tint = color.paperEdge;
    this.showName('');
  }

  /** Lets a stranger's face be seen for a moment. */
  blink(icon: number): void {
    this.showPicture(icon, 0);
    tween(this.icon.node).to(BLINK_SECONDS, { opacity: 255 }).to(BLINK_SECONDS, { opacity: 0 }).start();
  }

  showName(name: string): void {
    this.nameNode.active = name !== '';
    this.nickName.text = name;
  }

  /** Pins it to the wall. */
  hang(tilt: number): void {
    this.pin.active = true;
    this._tilt = tilt;
    this.node.angle = tilt;
  }

  /** Hops for joy, or shakes its head. */
  react(isGlad: boolean): void {
    const { node, mood, _tilt: tilt } = this;
    stopTweens(node);
    node.scale = 1;
    if (isGlad)
      tween(node)
        .to(0.1, { scale: 1.15 })
        .to(0.12, { scale: 1 })
        .to(0.1, { scale: 1.1 })
        .to(0.12, { scale: 1 })
        .start();
    else
      tween(node)
        .to(0.07, { angle: tilt + 9 })
        .to(0.12, { angle: tilt - 9 })
        .to(0.12, { angle: tilt + 6 })
        .to(0.1, { angle: tilt })
        .start();
    stopTweens(mood.node);
    mood.picture = isGlad ? art.glad() : art.lost();
    Object.assign(mood.node, { active: true, opacity: 255, scale: 0.5 });
    tween(mood.node)
      .to(0.15, { scale: 1 })
      .delay(MOOD_SECONDS)
      .to(0.2, { opacity: 0 })
      .call(() => (mood.node.active = false))
      .start();
  }

  showAnswer(isRight: boolean): void {
    const { node } = this.verdict;
    node.name = isRight ? 'Right' : 'Wrong';
    this.verdict.picture = isRight ? art.right() : art.wrong();
    node.active = true;
    node.scale = 2;
    tween(node).to(0.2, { scale: 1 }).start();
  }

  showPicture(icon: number, opacity = 255): void {
    const { node } = this.icon;
    stopTweens(node);
    node.active = true;
    node.opacity = opacity;
    this.tips.text = '';
    this.icon.pathKey = `${ESpineBundleNameType.RELATIONS}/${icon}`;
    this.icon.isI18n = icon >= FIRST_WRITTEN_ICON;
  }
}

export const relationHead = prefab(RelationHead, f => (
  <Box width={HEAD_SIZE} height={HEAD_SIZE}>
    <Sprite bind={f.mat} picture={art.mat()} />
    <Sprite picture={art.stranger()} y={1} />
    <I18nSprite name="Face" bind={f.icon} isI18n={false} {...FACE} y={1} active={false} />
    <Text bind={f.tips} size="tiny" tone="white" align="center" overflow="shrink" {...FACE} />
    <Row bindNode={f.nameNode} add={<Sprite path={piece.mark.level} />} y={-52} height={28} padding={[0, 11, 2, 11]}>
      <Text bind={f.nickName} size="small" tone="white" bold={true} wrap={false} />
    </Row>
    <Sprite bindNode={f.pin} picture={art.pin()} y={48} active={false} />
    <Sprite name="Mood" bind={f.mood} picture={art.glad()} x={-44} y={50} active={false} />
    <Sprite bind={f.verdict} picture={art.right()} x={42} y={42} active={false} />
  </Box>
));
