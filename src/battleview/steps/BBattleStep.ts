import { tween, type Vec2 } from '#engine';
import { putSpineNode } from '#ui/kit/effect';
import { type CommandType, EffectLayerType, EffectPosType } from '../display/BattleStepDisplayEnum';
import { plus } from '../fighters/places';
import { showEffect } from '../scene/showEffect';
import { type Done, speedNum } from '../scene/Waits';
import { BBaseStep } from './BBaseStep';

const DEGREES = 180 / Math.PI;

/** Flies a projectile from one point to each of several. */
export class BBattleStep extends BBaseStep<CommandType.BULLET> {
  protected onExecute(): void {
    const { startPosType, startCreateNo, startOffsetX = 0, startOffsetY = 0, spinePath } = this.props;
    const { endPosType, endCreateNo, endOffsetX = 0, endOffsetY = 0 } = this.props;
    const [start] = this.points(startPosType || EffectPosType.ORIGIN, startCreateNo, startOffsetX, startOffsetY);
    const ends = this.points(endPosType || EffectPosType.TARGET, endCreateNo, endOffsetX, endOffsetY);
    if (!start || ends.length === 0 || !spinePath) this.complete();
    else for (const end of ends) this.fire(spinePath, start, end, end === ends.at(-1) ? this.complete : undefined);
  }

  private get layer() {
    return this.battleRolePanel.getEffectPos(EffectPosType.CENTER).layer;
  }

  private points(posType: EffectPosType, createNo: number | undefined, x: number, y: number): Vec2[] {
    const fighters = this.fightersAt(posType, createNo);
    if (!fighters) return [plus(this.battleRolePanel.getEffectPos(posType).offsetPos, { x, y })];
    return fighters.map(item => this.layer.toLocal(item.getEffectLayer(EffectLayerType.TOP).toWorld({ x, y })));
  }

  private fire(path: string, start: Vec2, end: Vec2, onArrival?: Done): void {
    const { spineAnimation: animation, moveTime = 0, scaleX, scaleY } = this.props;
    showEffect(this.waits, { parent: this.layer, path, animation, loop: true }, effect => {
      if (!effect) {
        onArrival?.();
        return;
      }
      const { node } = effect;
      node.position = start;
      node.scaleX = scaleX || 1;
      node.scaleY = (scaleY || 1) * (this.isSkillSelf ? 1 : -1);
      node.angle = Math.atan2(end.y - start.y, end.x - start.x) * DEGREES;
      tween(node)
        .to(moveTime / speedNum(), end)
        .call(() => putSpineNode(node))
        .call(() => onArrival?.())
        .start();
    });
  }
}
