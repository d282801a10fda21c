import { color } from '#art/theme';
import type { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Component, type Fields, type Label, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { Title } from '#ui/kit/look';
import { art } from '../art';
import { displayStore } from '../display/displayStore';
import { Point } from '../Point';
import { Veil } from './Veil';

const [OPENING, SWELLING] = [0.2, 1.5];
const STRIP = { height: 250, angle: 8 };

function bustOf(roleId: number): string {
  const row = roleId > 0 ? dal.tploader.roleTpl.getRoleTpl(roleId) : null;
  return row ? PathConfig.Img_roleBust.setValues(row.image()) : '';
}

/** The two who cast a joint spell, each on a strip. It takes the same time at every speed. */
export class JointBanner extends Component {
  static readonly seconds = OPENING + SWELLING;

  /** The upper one first. */
  strips: Node[] = [];
  grounds: Sprite[] = [];
  busts: Sprite[] = [];
  skillLabelSpine!: Node;
  nameLabel!: Label;

  play({ name, displayId }: RoleSkillInfo, isSelf: boolean): void {
    const roles = displayStore.getStepDisplayCreateRoleIdListMap(displayId).sort((a, b) => a.createNo - b.createNo);
    this.stop();
    this.node.active = true;
    this.nameLabel.text = name;
    for (const ground of this.grounds) ground.picture = art.sideRush(isSelf);
    for (const [index, bust] of this.busts.entries()) bust.path = bustOf(roles[index]?.roleId);
    const path = PathConfig.Spine_JoinSkill_Label;
    SpineKit.createOrUpdate({ item: this.skillLabelSpine, path, animation: 'hdsf_ui', loop: true, isI18n: true });
    for (const strip of this.strips) strip.scale = 0;
    tween(this)
      .parallel(...this.strips.map(strip => tween(strip).to(OPENING, { scale: 1 }).to(SWELLING, { scale: 1.02 })))
      .call(() => this.stop())
      .start();
  }

  stop(): void {
    stopTweens(this);
    this.node.active = false;
  }
}

const strip = (f: Fields<JointBanner>, side: 1 | -1) => (
  <Point bindNode={f.strips.each} y={40 + 190 * side} angle={STRIP.angle}>
    <Sprite bind={f.grounds.each} width={1100} height={STRIP.height} />
    <Sprite bind={f.busts.each} height={STRIP.height + 50} anchorY={0} x={-150 * side} y={4 - STRIP.height / 2} />
  </Point>
);

export const jointBanner = prefab(JointBanner, f => (
  <Point active={false}>
    <Veil />
    {strip(f, 1)}
    {strip(f, -1)}
    <Point bindNode={f.skillLabelSpine} y={40} scale={0.85} />
    <Title
      bind={f.nameLabel}
      fontSize={50}
      tone="light"
      outlineColor={color.nightDeep}
      outlineWidth={5}
      wrap={false}
      angle={STRIP.angle}
      x={-130}
      y={-170}
    />
  </Point>
));
