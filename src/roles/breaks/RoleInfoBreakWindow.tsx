import { space } from '#art/theme';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, engine, type Label, Nested, type Node, prefab, type Sprite } from '#engine';
import { Celebration, Headline } from '#ui/kit/celebration';
import { ESoundType } from '#ui/kit/ESoundType';
import { SpineKit } from '#ui/kit/effect';
import { Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { landscapeOf } from '../landscapes';
import type { RoleChange } from '../Role';
import { type RolePaintingSpine, rolePaintingSpine } from '../views';
import { BREAKTHROUGH } from './effectPaths';
import { BEAT, fadeIn } from './fadeIn';
import { Rays } from './Rays';
import { BeforeAndAfter, showAttributeRises } from './RoleInfoBreakAttrItem';
import { breakSkillItem, RoleInfoBreakSkillItem } from './RoleInfoBreakSkillItem';
import { risenSkills } from './risenSkills';

const FIGURE_HEIGHT = 250;
const ABOVE = 60;
/** By the number of skills that stand below it. */
const FIGURE_SCALES = [1.6, 1.5, 1.25, 0.9];

/** What a break has brought, line by line. */
export class RoleInfoBreakWindow extends UIBaseWindow<RoleChange> {
  landscape!: Sprite;
  stage!: Node;
  feet!: Node;
  figure!: RolePaintingSpine;
  powerPanel!: Node;
  oldPower!: Label;
  newPower!: Label;
  attrLayout!: Node;
  skillLayout!: Node;

  protected override initView(): void {
    const { oldInfo, newInfo } = this.initData;
    playSound(ESoundType.TUPO);
    this.landscape.path = landscapeOf(newInfo.camp);
    this.figure.updateSpine(newInfo.id);
    this.oldPower.text = String(oldInfo.power);
    this.newPower.text = String(newInfo.power);
    fadeIn(this.powerPanel, 0);
    this.showSkills(showAttributeRises(this.attrLayout, oldInfo, newInfo) + 1);
  }

  private showSkills(beats: number): void {
    const skills = risenSkills(this.initData);
    this.feet.scale = FIGURE_SCALES[Math.min(skills.length, FIGURE_SCALES.length - 1)];
    this.stage.height = FIGURE_HEIGHT * this.feet.scale + ABOVE;
    this.skillLayout.active = skills.length > 0;
    UpdateLayoutItemList(this.skillLayout, breakSkillItem, skills, (node, skill) => {
      const item = node.getComponent(RoleInfoBreakSkillItem)!;
      item.updateView(skill);
      this.after(BEAT * beats, () => item.playSkillAni());
    });
    fadeIn(this.skillLayout, beats);
  }
}

export default prefab(RoleInfoBreakWindow, f => (
  <Celebration
    ground={engine.assets.picture(landscapeOf())}
    bindGround={f.landscape}
    bindStage={f.stage}
    scene={
      <Box bindNode={f.feet} width={0} height={0} bottom={20}>
        <Rays y={FIGURE_HEIGHT / 2} scale={0.7} />
        <Nested of={rolePaintingSpine} bind={f.figure} />
        <SpineKit path={BREAKTHROUGH} animationList={['open', 'idle']} isLoop={true} />
      </Box>
    }
  >
    <Headline text="#roleBreak.done" />
    <BeforeAndAfter bindNode={f.powerPanel} before={f.oldPower} after={f.newPower} height={54}>
      <Title text="#common.power" size="heading" tone="light" />
    </BeforeAndAfter>
    <Column bindNode={f.attrLayout} gap={space.tight} />
    <Column name="Skills" bindNode={f.skillLayout} gap={space.tight} />
  </Celebration>
));
