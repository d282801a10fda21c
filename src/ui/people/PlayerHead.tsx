import { color, readableScale } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, Label, type Node, prefab, Row, Shapes, Sprite, type Touch } from '#engine';
import { art } from './art';
import { openPlayerCard } from './openPlayerCard';
import { imageOfIcon } from './portrait';

export interface HeadParams {
  readonly playerId: number;
  /** The role whose portrait it is. */
  readonly useIcon: number;
  /** 0 is the first frame. */
  readonly useFrame?: number;
  readonly level?: number;
  readonly opts?: { readonly showLevel?: boolean };
}

type OnTap = (params: HeadParams) => unknown;

const FIRST_FRAME = 1;
/** The frame, with all that hangs on it, is hardly larger than the head's box: rows leave no more room. */
const FRAME = 98;
const FACE = 78;
const LEVEL_FONT = 16;

/** A player's portrait in its frame, with the level. */
export class PlayerHead extends Component {
  /** The scale of what surrounds the head. The level is written larger in a small one. */
  outerScale = 1;
  headIcon!: Sprite;
  nobody!: Node;
  headFrame!: Sprite;
  level!: Label;
  levelBadge!: Node;
  private _headParams: HeadParams | undefined;
  private _callBack: OnTap | undefined;

  /** A head takes taps only while it has a callback, so that one in a list's cell leaves them to the cell. */
  updateView(params: HeadParams | undefined, callback?: OnTap): void {
    if (!params) return;
    this._headParams = params;
    this._callBack = callback;
    this.node.off('touchEnd', this.tap, this);
    if (callback) this.node.on('touchEnd', this.tap, this);
    this.level.text = String(params.level ?? 0);
    this.levelBadge.scale = readableScale(LEVEL_FONT, this.node.scale * this.outerScale);
    this.hideLevel(params.opts?.showLevel ?? true);
    this.headIcon.node.active = true;
    this.nobody.active = false;
    this.headIcon.path = PathConfig.Img_Head.setValues(imageOfIcon(params.useIcon));
    this.showFrame(params.useFrame || FIRST_FRAME);
  }

  readonly init = this.updateView;

  /** A tap opens the player's card, or what a mode shows in its place. */
  showWithCard(
    player: HeadParams | null | undefined,
    openCard: (playerId: number) => unknown = id => openPlayerCard(id),
  ): void {
    if (player) this.updateView(player, () => openCard(player.playerId));
    else this.hide();
  }

  /** The empty frame, as a thing that was gained. */
  showOnlyFrame(frameId: number): void {
    this.hide();
    this.showFrame(frameId);
  }

  hideLevel(isShown = false): void {
    this.levelBadge.active = isShown;
  }

  /** A place that nobody holds: the frame stays. */
  hide(): void {
    this._headParams = undefined;
    this.level.text = '';
    this.hideLevel();
    this.headIcon.node.active = false;
    this.nobody.active = true;
  }

  private showFrame(frameId: number): void {
    const frame = dal.tploader.headTpl.getHeadTplDataById(frameId);
    if (frame) this.headFrame.path = PathConfig.Img_HeadFrame.setValues(frame.img());
    else console.error('找不到头像框', frameId);
  }

  private tap({ isDrag }: Touch): void {
    if (this._headParams && !isDrag) this._callBack?.(this._headParams);
  }
}

export const playerHead = prefab(PlayerHead, f => (
  <Box width={96} height={96}>
    <Sprite bindNode={f.nobody} picture={art.sitter()} width={FACE} height={FACE} active={false} />
    <Sprite bind={f.headIcon} width={FACE} height={FACE} />
    <Sprite bind={f.headFrame} path={PathConfig.Img_HeadFrame.setValues(0)} width={FRAME} height={FRAME} />
    <Row
      name="img_lv_di"
      bindNode={f.levelBadge}
      right={-2}
      bottom={-2}
      height={18}
      padding={[0, 5, 1, 5]}
      active={false}
      add={<Shapes shapes={[{ kind: 'box', radius: 10, fill: color.night, stroke: color.gold, strokeWidth: 1.5 }]} />}
    >
      <Label bind={f.level} fontSize={LEVEL_FONT} bold={true} color={color.white} wrap={false} />
    </Row>
  </Box>
));
