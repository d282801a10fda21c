import { HubApi } from '#app/http/HubApi';
import { color, space } from '#art/theme';
import type { tpl } from '#config/schema';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { SoundKit } from '#core/sound/SoundKit';
import { LocaleDesc } from '#core/text/Locale';
import {
  Box,
  Button,
  Column,
  drawAhead,
  Fill,
  type Label,
  Nested,
  type Node,
  prefab,
  Row,
  Sprite,
  tween,
  whole,
  withPatience,
} from '#engine';
import { EGeniusType, EQualityType } from '#enums';
import { playRoleSound } from '#roles/playRoleSound';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { Slip } from '#ui/items/icon/parts';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { ESpineBundleNameType, type SpineKit, SuperSpineKit } from '#ui/kit/effect';
import { Scenery, Text, TipsCard, Title, TouchWall } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { Effect, EffectPath } from '../art/Effect';
import { drawFigures } from '../result/drawFiguresAhead';
import { Band, SceneTitle, Vignette } from '../views/parts';
import { showSkills } from '../views/showSkills';
import { lightsOf } from './lights';

export interface RoleInfoData {
  readonly config: tpl.RoleTpl;
  /** Without one, or with 0, the quality that the role begins with. */
  readonly quality?: EQualityType;
  /** Without it, a role is new while the codex lacks it. */
  readonly isNew?: boolean;
  /** Called when the window is left. */
  readonly callBack?: () => unknown;
}

const FIGURE = { scale: 2, y: -190 };
const STEP = { fromScale: 1.3, fromY: -90, seconds: 0.45 };

/** One role steps forward: from a card that has opened, or from any icon. */
export class RecruitRoleInfoWindow extends UIBaseWindow<RoleInfoData> {
  campBg!: Sprite;
  rolePaintingSpine!: RolePaintingSpine;
  roleSpineMini!: SuperSpineKit;
  ImgNew!: Node;
  ImgHeXin!: Node;
  ImgPz!: I18nSprite;
  ImgLingGen!: Sprite;
  ImgZy!: I18nSprite;
  ImgZhiYe!: Sprite;
  LabelName!: Label;
  LabelXinXi!: Label;
  details!: Label;
  skillLayout!: Node;
  Spine2!: SpineKit;
  SpineGuang!: SpineKit;
  SpineBaokai!: SpineKit;
  SpineXingxing!: SpineKit;

  onClick_BtnBack(): void {
    this.leave();
  }

  /** Also after the back key: a row of reveals waits for it. */
  override onClose(): void {
    dal.recruit.evtRecruitOpenResult.trigger();
    dal.recruit.evtRecruitOpenResult1.trigger();
    this.initData.callBack?.();
  }

  /** The stage comes with the hero. */
  override drawAhead({ config }: RoleInfoData): Promise<unknown> {
    this.campBg.path = PathConfig.Img_campBg.setValues(config.camp());
    return withPatience(Promise.all([drawAhead([this.campBg.picture!]), drawFigures(config)]));
  }

  protected override initView(): void {
    const { config, isNew } = this.initData;
    const quality = this.initData.quality || config.quality();
    if (config.genius() >= EGeniusType.CHAO_JIA) HubApi.reportJsonData({ eventName: 'Get_SPlusHero', data: '{}' });
    this.ImgNew.active = isNew ?? !dal.role.codex.getRoleBookInfoById(config.id());
    this.describe(config, quality);
    this.light(config, quality);
    this.stepForward(config);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    SoundKit.instance?.stopRepeatShot();
  }

  private describe(role: tpl.RoleTpl, quality: EQualityType): void {
    this.ImgPz.pathKey = PathConfig.Img_Quality.setValues(quality);
    this.ImgLingGen.path = PathConfig.Img_geniusIcon.setValues(role.genius());
    this.ImgZy.pathKey = PathConfig.Img_campIcon.setValues(role.camp());
    this.ImgZhiYe.path = PathConfig.Img_outlineIcon.setValues(role.outline());
    this.ImgHeXin.active = role.core();
    this.LabelName.text = LocaleDesc(role.name());
    this.LabelXinXi.text = LocaleDesc(role.location());
    this.details.text = role.location2() ? LocaleDesc(role.location2()) : '';
    this.details.node.active = this.details.text !== '';
    showSkills(this.skillLayout, role.id());
  }

  private light(role: tpl.RoleTpl, quality: EQualityType): void {
    if (quality < EQualityType.LIANTI) return;
    const animations = lightsOf(quality, role.genius(), role.core());
    const lights = [this.Spine2, this.SpineGuang, this.SpineBaokai, this.SpineXingxing];
    for (const [index, light] of lights.entries()) light.animation = animations[index];
  }

  private stepForward(role: tpl.RoleTpl): void {
    playRoleSound(role.id());
    this.rolePaintingSpine.updateSpine(role.id());
    this.roleSpineMini.updateSpinePath(PathConfig.getSpineRole(role.image()));
    this.roleSpineMini.setAnimation(0, 'stand', true);
    tween(this.rolePaintingSpine.node).to(STEP.seconds, FIGURE, 'backOut').start();
  }
}

export default prefab(RecruitRoleInfoWindow, f => (
  <Fill add={<TouchWall />}>
    <Scenery bind={f.campBg} path={PathConfig.Img_campBg.setValues(0)} />
    <Vignette />
    <Box y={70}>
      <Effect bind={f.Spine2} path={EffectPath.LIGHT} isLoop={true} />
      <Effect bind={f.SpineGuang} path={EffectPath.LIGHT} isLoop={true} />
    </Box>
    <Nested of={rolePaintingSpine} bind={f.rolePaintingSpine} y={STEP.fromY} scale={STEP.fromScale} />
    <Effect bind={f.SpineXingxing} path={EffectPath.STARS} isLoop={true} y={70} />
    <Fill add={<SafeArea />}>
      <Button name="BtnBack" {...whole}>
        <Text text="#recruit.goOn" tone="light" opacity={200} centerX={0} bottom={24} />
      </Button>
      <Column top={40} centerX={0} width={560} gap={space.small} align="center">
        <Band width={560}>
          <Row gap={space.medium}>
            <Sprite bind={f.ImgLingGen} height={52} />
            <SceneTitle bind={f.LabelName} fontSize={56} />
          </Row>
        </Band>
        <Row gap={space.small}>
          <I18nSprite bind={f.ImgPz} width={50} height={50} />
          <I18nSprite bind={f.ImgZy} width={46} height={46} />
          <Sprite bind={f.ImgZhiYe} width={46} height={46} />
          <Slip bindNode={f.ImgHeXin} text="#recruit.core" fill={color.goldDeep} />
        </Row>
      </Column>
      <Slip
        name="ImgNew"
        bindNode={f.ImgNew}
        text="#recruit.new"
        fill={color.cinnabar}
        x={210}
        y={290}
        scale={2.6}
        angle={-12}
      />
      <TipsCard centerX={0} bottom={72} width={580} padding={[24, 30, 26, 170]}>
        <Box left={88} bottom={46} width={0} height={0}>
          <SuperSpineKit
            bind={f.roleSpineMini}
            bundle={ESpineBundleNameType.ROLE_PORTRAIT}
            mirrored={true}
            scale={0.58}
          />
        </Box>
        <Title bind={f.LabelXinXi} size="heading" tone="light" />
        <Text bind={f.details} size="small" tone="white" />
        <Row bindNode={f.skillLayout} gap={space.medium} />
      </TipsCard>
    </Fill>
    <Effect bind={f.SpineBaokai} path={EffectPath.LIGHT} y={70} />
  </Fill>
));
