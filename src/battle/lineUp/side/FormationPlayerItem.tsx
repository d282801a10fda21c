import { bossScale } from '#art/creatures/ids';
import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, type Label, type Node, prefab, Row, Sprite, type Vec2 } from '#engine';
import { EQualityType } from '#enums';
import type { RoleInfo } from '#roles/records';
import { IconText, Slip } from '#ui/items/icon/parts';
import { playOnce, SpineKit, SuperSpineKit } from '#ui/kit/effect';

const SIZE = { width: 120, height: 150 };
/** Where `roleNode` stands when no finger drags it, from the middle of the slot's lower edge. */
export const ROLE_HOME: Vec2 = { x: 0, y: 82.5 };
/** The height of the pedestal, and of the figure's feet on it, above the slot's lower edge. */
const FEET = 28;
const FIGURE_SCALE = 0.47;
/** The size of a figure here, as a share of its size in a fight. */
const SHARE = FIGURE_SCALE / 0.64;
/** The height of the level above the feet of a figure of the usual size. */
const BAR_HEIGHT = 124;

const pedestalOf = (quality: EQualityType) => Math.min(quality, EQualityType.YUPU);

function ringOf(quality: EQualityType): string {
  const isUpperGrade = quality > EQualityType.LIANTI && quality % 2 === 1;
  return isUpperGrade || quality >= EQualityType.YUHUA ? 'pz02' : 'pz01';
}

/** One of a side's six places: a pedestal, and the role that stands on it. */
export class FormationPlayerItem extends Component {
  baseBg!: Sprite;
  baseLabel!: Label;
  stopIcon!: Node;
  qualityBg!: Sprite;
  qualitySpine!: SpineKit;
  /** What a finger drags. */
  roleNode!: Node;
  roleSpine!: SuperSpineKit;
  levelBar!: Node;
  levelLabel!: Label;
  campIcon!: I18nSprite;
  outlineIcon!: Sprite;
  helpIcon!: Node;
  showBaseSpine!: Node;
  showRoleSpine!: Node;
  private _role: RoleInfo | undefined;
  private _spinePath = '';

  get role(): RoleInfo | undefined {
    return this._role;
  }

  /** `baseIdx` is the number that the player reads. */
  setBase(baseIdx: number): void {
    this.baseBg.path = PathConfig.Img_Formation_BaseBg.setValues(baseIdx);
    this.baseLabel.text = String(baseIdx);
  }

  setClosed(isClosed: boolean): void {
    this.stopIcon.active = isClosed;
    this.baseBg.grayscale = isClosed;
    this.baseLabel.node.active = !isClosed;
  }

  updateView(role: RoleInfo | undefined): void {
    this._role = role;
    this.baseBg.node.active = !role;
    this.qualityBg.node.active = this.roleNode.active = role !== undefined;
    if (!role) return;
    this.qualityBg.path = PathConfig.Img_Formation_BaseBg_Quality.setValues(pedestalOf(role.quality));
    const ring = ringOf(role.quality);
    if (this.qualitySpine.animation !== ring) this.qualitySpine.animation = ring;
    this.campIcon.pathKey = PathConfig.Img_campIcon.setValues(role.camp);
    this.outlineIcon.path = PathConfig.Img_outlineIcon.setValues(role.outline);
    this.levelLabel.text = LocaleFormat('common_LV', role.level);
    this.roleSpine.node.scale = FIGURE_SCALE * (role.isBoss ? bossScale(role.image) : 1);
    this.levelBar.y = this.roleSpine.node.y + BAR_HEIGHT + SHARE * role.lifebarOffsetY;
    this.helpIcon.active = role.instanceId < 0;
    this.showFigure(role.roleSpinePath);
  }

  updateShowOutline(isShowOutline: boolean): void {
    this.campIcon.node.active = !isShowOutline;
    this.outlineIcon.node.active = isShowOutline;
  }

  playEntry(): void {
    playOnce(this.showBaseSpine, 'spine/ui/buzhen_chuchang_down', 'buzhen_chuchang_down');
    playOnce(this.showRoleSpine, 'spine/ui/buzhen_chuchang_up', 'buzhen_chuchang_up');
  }

  private async showFigure(path: string): Promise<void> {
    if (path === this._spinePath) return;
    const { roleSpine } = this;
    this._spinePath = path;
    roleSpine.node.opacity = 0;
    const isShown = await roleSpine.updateSpinePath(path);
    if (!this.isValid || path !== this._spinePath) return;
    if (!isShown) {
      // Forgotten, so that it can be asked for again.
      this._spinePath = '';
      return;
    }
    roleSpine.node.opacity = 255;
    roleSpine.setAnimation(0, 'stand', true);
  }
}

export const LEVEL_FONT = 17;
const pedestal = { y: FEET, width: 128, height: 62 };
const seal = { width: 30, height: 30 };

export const formationPlayerItem = prefab(FormationPlayerItem, f => (
  <Box {...SIZE} anchorY={0}>
    <Sprite bind={f.baseBg} {...pedestal}>
      <IconText bind={f.baseLabel} face="title" fontSize={28} opacity={190} />
      <Sprite
        name="stopIcon"
        bindNode={f.stopIcon}
        path={piece.mark.lock}
        y={10}
        width={40}
        height={40}
        active={false}
      />
    </Sprite>
    <Sprite bind={f.qualityBg} {...pedestal} active={false}>
      <SpineKit bind={f.qualitySpine} path="spine/ui/buzhen/pinzhi_jiaodi" isLoop={true} />
    </Sprite>
    <Box name="showBaseSpine" bindNode={f.showBaseSpine} y={FEET} active={false} />
    <Box name="roleNode" bindNode={f.roleNode} {...SIZE} {...ROLE_HOME} active={false}>
      <SuperSpineKit bind={f.roleSpine} y={FEET - ROLE_HOME.y} scale={FIGURE_SCALE} />
      <Row bindNode={f.levelBar} gap={-12}>
        <Box {...seal} priority={1}>
          <I18nSprite name="campIcon" bind={f.campIcon} {...seal} />
          <Sprite name="outlineIcon" bind={f.outlineIcon} {...seal} active={false} />
        </Box>
        <Row add={<Sprite path={piece.mark.level} />} height={26} padding={[0, 7, 1, 15]}>
          <IconText bind={f.levelLabel} fontSize={LEVEL_FONT} outlineWidth={0} />
        </Row>
      </Row>
      <Slip name="helpIcon" bindNode={f.helpIcon} text="#icon.help" fill={color.jadeDeep} x={38} y={-44} scale={0.85} />
    </Box>
    <Box name="showRoleSpine" bindNode={f.showRoleSpine} y={FEET} active={false} />
  </Box>
));
