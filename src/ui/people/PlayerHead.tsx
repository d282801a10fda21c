import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, Label, prefab, Sprite, type Touch } from '#engine';

export interface HeadParams {
  readonly playerId: number;
  /** The role whose portrait it is. */
  readonly useIcon: number;
  /** 0 is the first frame. */
  readonly useFrame: number;
  readonly level: number;
}

const NO_PORTRAIT = 20001;

/** A player's portrait in its frame, with the level. */
export class PlayerHead extends Component {
  headIcon!: Sprite;
  headFrame!: Sprite;
  level!: Label;
  private _headParams: HeadParams | undefined;
  private _callBack: ((params: HeadParams) => unknown) | undefined;

  updateView(params: HeadParams | undefined, callback?: (params: HeadParams) => unknown): void {
    if (!params) return;
    this._headParams = params;
    this._callBack = callback;
    this.level.text = String(params.level);
    const { headTpl, roleTpl } = dal.tploader;
    this.headIcon.path = PathConfig.Img_Head.setValues(roleTpl.getRoleTpl(params.useIcon)?.image() || NO_PORTRAIT);
    const frame = headTpl.getHeadTplDataById(params.useFrame || 1);
    if (frame) this.headFrame.path = PathConfig.Img_HeadFrame.setValues(frame.img());
    else console.error('找不到头像框', params.useFrame || 1);
  }

  protected override start(): void {
    this.node.on('touchEnd', this.tap, this);
  }

  protected override onDestroy(): void {
    this.node.off('touchEnd', this.tap, this);
  }

  private tap({ isDrag }: Touch): void {
    if (this._headParams && !isDrag) this._callBack?.(this._headParams);
  }
}

export const playerHead = prefab(PlayerHead, f => (
  <Box width={96} height={96}>
    <Sprite bind={f.headIcon} width={80} height={80} />
    <Sprite bind={f.headFrame} path={PathConfig.Img_HeadFrame.setValues(0)} width={96} height={96} />
    <Label
      bind={f.level}
      fontSize={17}
      bold={true}
      color={0xffffff}
      outlineColor={0x22323a}
      outlineWidth={4}
      right={8}
      bottom={6}
    />
  </Box>
));
