import { color } from '#art/theme';
import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { Configure } from '#core/settings/Configure';
import { Component, type Label, Mask, prefab, Sprite, stopTweens, tween } from '#engine';
import { Title } from '#ui/kit/look';
import { art } from '../art';
import { Point } from '../Point';
import { speedNum } from '../scene/Waits';

const WIDTH = 420;
const BELOW_TOP = 180;

/** The caster's head and the name of its main skill, on a stroke that flies in above the field. */
export class MainSkillBanner extends Component {
  skillBg!: Sprite;
  ring!: Sprite;
  roleIcon!: Sprite;
  mainSkillLabel!: Label;

  play(name: string, { isSelf, roleIconPath }: BattleRoleInfo): void {
    const { node } = this;
    const { width, height } = Configure.winSize;
    const speed = speedNum();
    this.skillBg.picture = art.stroke(isSelf);
    this.ring.picture = art.sideRing(isSelf);
    this.roleIcon.path = roleIconPath;
    this.mainSkillLabel.text = name;
    stopTweens(node);
    Object.assign(node, { active: true, x: (width + WIDTH) / 2, y: height / 2 - BELOW_TOP, scaleX: 1.5, opacity: 255 });
    tween(node)
      .to(0.2 / speed, { x: 0, scaleX: 1 })
      .to(0.1 / speed, { x: 10 })
      .delay(1 / speed)
      // Fades slowly at first: half faded, it could not be read any more.
      .to(0.4 / speed, { opacity: 0 }, 'cubicIn')
      .call(() => this.stop())
      .start();
  }

  stop(): void {
    stopTweens(this.node);
    this.node.active = false;
  }
}

export const mainSkillBanner = prefab(MainSkillBanner, f => (
  <Point active={false}>
    <Sprite bind={f.skillBg} width={WIDTH} height={120} x={30} />
    <Sprite bind={f.ring} width={88} height={88} x={-150}>
      <Mask shape="ellipse" width={76} height={76}>
        <Sprite bind={f.roleIcon} width={76} height={76} />
      </Mask>
    </Sprite>
    <Title
      bind={f.mainSkillLabel}
      fontSize={38}
      tone="white"
      outlineColor={color.nightDeep}
      outlineWidth={4}
      wrap={false}
      x={20}
    />
  </Point>
));
