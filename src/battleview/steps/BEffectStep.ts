import type { Node, Vec2 } from '#engine';
import { type CommandType, EffectLayerType, EffectPosType } from '../display/BattleStepDisplayEnum';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { plus } from '../fighters/places';
import { putBackAtEnd, showEffect } from '../scene/showEffect';
import type { Done } from '../scene/Waits';
import { BBaseStep } from './BBaseStep';

interface Spot {
  readonly parent: Node;
  readonly position: Vec2;
  readonly isMirrored: boolean;
}

/** Plays an effect on fighters or at an anchor of the scene. */
export class BEffectStep extends BBaseStep<CommandType.EFFECT> {
  protected onExecute(): void {
    const { effectPosType, createNo, spinePath, isSkipWait } = this.props;
    const posType = effectPosType || EffectPosType.ORIGIN;
    const spots = this.fightersAt(posType, createNo)?.map(item => this.onFighter(item)) ?? [this.atAnchor(posType)];
    const awaited = spinePath && !isSkipWait ? spots.at(-1) : undefined;
    if (spinePath) for (const spot of spots) this.show(spinePath, spot, spot === awaited ? this.complete : undefined);
    if (!awaited) this.complete();
  }

  private get layerType(): EffectLayerType {
    return this.props.effectLayerType || EffectLayerType.TOP;
  }

  private onFighter(item: BattleRoleItem): Spot {
    const { offsetX: x = 0, offsetY: y = 0, isStay } = this.props;
    const own = item.getEffectLayer(this.layerType);
    if (!isStay) return { parent: own, position: { x, y }, isMirrored: false };
    const { layer } = this.battleRolePanel.getEffectPos(EffectPosType.CENTER, this.layerType);
    return { parent: layer, position: layer.toLocal(own.toWorld({ x, y })), isMirrored: false };
  }

  private atAnchor(posType: EffectPosType): Spot {
    const { offsetX = 0, offsetY: y = 0 } = this.props;
    const { layer, offsetPos } = this.battleRolePanel.getEffectPos(posType, this.layerType, !this.isSkillSelf);
    const isMirrored = !this.isSkillSelf && [EffectPosType.CENTER, EffectPosType.CENTER_TOP].includes(posType);
    return { parent: layer, position: plus(offsetPos, { x: isMirrored ? -offsetX : offsetX, y }), isMirrored };
  }

  private show(path: string, { parent, position, isMirrored }: Spot, onEnd?: Done): void {
    const { spineAnimation: animation, scaleX, scaleY, zIndex = 0 } = this.props;
    showEffect(this.waits, { parent, path, animation }, effect => {
      if (!effect) {
        onEnd?.();
        return;
      }
      const { node } = effect;
      node.position = position;
      node.scaleX = (scaleX || 1) * (isMirrored ? -1 : 1);
      node.scaleY = scaleY || 1;
      node.priority = Math.max(zIndex, 0);
      putBackAtEnd(effect, onEnd && this.waits.guard(onEnd));
    });
  }
}
