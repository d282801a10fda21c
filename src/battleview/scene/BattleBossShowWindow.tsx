import { color, space, textSize } from '#art/theme';
import { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { getRoleCampName, getRoleOutlineName } from '#core/text/roleNames';
import {
  Box,
  Column,
  Fill,
  type Label,
  Nested,
  type Node,
  prefab,
  preloadSkeleton,
  RichText,
  Row,
  Sprite,
  tween,
} from '#engine';
import { EGeniusType, EWindowType } from '#enums';
import type { RoleInfo } from '#roles/records';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views/RolePaintingSpine';
import { ESpineBundleNameType } from '#ui/kit/effect';
import { Card, Divider, Shade, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { AutoClose } from '#ui/kit/widgets/AutoClose';
import { art } from '../art';
import { Point } from '../Point';

interface BossShowData {
  readonly roleInfo: RoleInfo;
  /** Called once, however the window closes. */
  readonly callback?: () => void;
}

const SECONDS = 5;
/** Lines rush past behind the boss, who makes its gesture as soon as it stands there. */
const RUSH = { width: 1200, seconds: 1.8 };
const ENTRY = 0.3;

/** Introduces a wave's boss, until its time is up or the player taps. */
export class BattleBossShowWindow extends UIBaseWindow<BossShowData> {
  rolePortrait!: RolePaintingSpine;
  rush!: Node;
  genius!: Sprite;
  campIcon!: Sprite;
  outlineIcon!: Sprite;
  skillIcon!: Sprite;
  bossName!: Label;
  location!: Label;
  camp!: Label;
  outline!: Label;
  countDown!: Label;
  skillName!: Label;
  skill!: RichText;
  private _resetTime = SECONDS;

  override drawAhead({ roleInfo: { id, tpl } }: BossShowData): Promise<void> {
    return preloadSkeleton(ESpineBundleNameType.ROLE_PORTRAIT, PathConfig.getRolePainting(tpl?.image() ?? id));
  }

  protected override start(): void {
    this.showBoss(this.initData.roleInfo);
    this.timeUpdate();
    this.every(1, this.timeUpdate);
    tween(this.rolePortrait.node).to(ENTRY, { x: 0 }, 'cubicOut').start();
    tween(this.rush).by(RUSH.seconds, { x: -RUSH.width }).by(0, { x: RUSH.width }).repeat().start();
    this.every(SECONDS / 2, this.pose, 2, ENTRY);
  }

  override onClose(): void {
    this.initData.callback?.();
  }

  private showBoss({ id, genius, name, location, camp, outline, tpl }: RoleInfo): void {
    const skill = new RoleSkillInfo({ skillId: tpl?.skill() ?? 0, level: 1 });
    this.rolePortrait.updateSpine(id);
    // Creatures have no grade, and must not be announced with the lowest.
    this.genius.node.active = genius !== EGeniusType.NONE;
    this.genius.path = PathConfig.Img_geniusIcon.setValues(genius);
    this.bossName.text = name;
    this.location.text = location;
    this.campIcon.path = PathConfig.Img_campIcon.setValues(camp);
    this.camp.text = getRoleCampName(camp);
    this.outlineIcon.path = PathConfig.Img_outlineIcon.setValues(outline);
    this.outline.text = getRoleOutlineName(outline);
    this.skillIcon.path = PathConfig.Img_skillIcon.setValues(skill.tpl?.iconId() ?? 0);
    this.skillName.text = skill.name;
    this.skill.text = skill.infoDes;
  }

  private pose(): void {
    const { skeleton } = this.rolePortrait.roleSpine;
    skeleton.play('skill');
    skeleton.queue('stand', true);
  }

  private timeUpdate(): void {
    if (this._resetTime <= 0) WindowKit.instance.CloseWindow(EWindowType.BATTLE_BOSS_SHOW);
    else this.countDown.text = LocaleFormat('battle_boss_show_countDown', this._resetTime--);
  }
}

export default prefab(BattleBossShowWindow, f => (
  <Fill>
    <Shade add={<AutoClose windowType={EWindowType.BATTLE_BOSS_SHOW} />} />
    <Column centerX={0} centerY={0} width={560} gap={space.small}>
      <Title
        text="#battle.bossComes"
        fontSize={56}
        tone="light"
        align="center"
        outlineColor={color.cinnabarDeep}
        outlineWidth={5}
      />
      <Box height={440}>
        <Point angle={8} y={-10}>
          <Point bindNode={f.rush}>
            {[0, 1].map(place => (
              <Sprite picture={art.sideRush(false)} x={place * RUSH.width} width={RUSH.width} height={300} />
            ))}
          </Point>
        </Point>
        <Nested of={rolePaintingSpine} bind={f.rolePortrait} scale={1.3} x={400} y={-205} />
      </Box>
      <Card gap={space.small}>
        <Row gap={space.small}>
          <Sprite bind={f.genius} height={48} />
          <Title bind={f.bossName} tone="cinnabar" wrap={false} overflow="shrink" grow={1} />
          <Sprite bind={f.campIcon} width={36} height={36} />
          <Text bind={f.camp} />
          <Sprite bind={f.outlineIcon} width={36} height={36} />
          <Text bind={f.outline} />
        </Row>
        <Row gap={space.small}>
          <Text text="#bossShow_location" tone="soft" />
          <Text bind={f.location} grow={1} />
        </Row>
        <Divider />
        <Row gap={space.medium}>
          <Sprite bind={f.skillIcon} width={84} height={84} />
          <Column grow={1} gap={space.tight}>
            <Title bind={f.skillName} size="heading" tone="gold" />
            <RichText bind={f.skill} fontSize={textSize.small} color={color.ink} />
          </Column>
        </Row>
      </Card>
      <Column padding={space.small} gap={space.tight} add={<Sprite picture={art.ink()} />}>
        <Text bind={f.countDown} size="heading" tone="light" align="center" />
        <Text text="#fightresult_game_1" size="small" tone="white" align="center" />
      </Column>
    </Column>
  </Fill>
));
