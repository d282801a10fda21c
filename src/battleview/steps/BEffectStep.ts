import { CHEST } from '#art/effects/layers';
import type { Node, Vec2 } from '#engine';
import { type CommandType, EffectLayerType, EffectPosType } from '../display/BattleStepDisplayEnum';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { BOSS } from '../fighters/bosses';
import { plus, sizeAmong } from '../fighters/places';
import { putBackAtEnd, showEffect } from '../scene/showEffect';
import type { Done } from '../scene/Waits';
import { BBaseStep } from './BBaseStep';

interface Spot {
  readonly parent: Node;
  readonly position: Vec2;
  readonly isMirrored: boolean;
  readonly size?: number;
}

/** From where blows land on a boss to its feet. */
const FEET = { x: BOSS.x - BOSS.front.x, y: CHEST - BOSS.front.y };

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
    const { offsetX: x = 0, offsetY: y = 0, effectPosType, isStay } = this.props;
    const own = item.getEffectLayer(this.layerType);
    const isOnTarget = effectPosType === EffectPosType.TARGET;
    const usual = isOnTarget ? sizeAmong(this.group.targetsPosIndexList.length) : 1;
    // What a boss casts shines round all of it; what strikes it lands at its front.
    const isAura = item.roleInfo.isBoss && !isOnTarget;
    const [place, size] = isAura ? [plus({ x, y }, FEET), BOSS.aura] : [{ x, y }, usual];
    if (!isStay) return { parent: own, position: place, isMirrored: false, size };
    const { layer } = this.battleRolePanel.getEffectPos(EffectPosType.CENTER, this.layerType);
    // On a target it comes from the caster, as it would in the target's own layer.
    const isMirrored = isOnTarget && own.scaleX < 0;
    return { parent: layer, position: layer.toLocal(own.toWorld(place)), isMirrored, size };
  }

  private atAnchor(posType: EffectPosType): Spot {
    const { offsetX = 0, offsetY: y = 0 } = this.props;
    const { layer, offsetPos } = this.battleRolePanel.getEffectPos(posType, this.layerType, !this.isSkillSelf);
    const isMirrored = !this.isSkillSelf && [EffectPosType.CENTER, EffectPosType.CENTER_TOP].includes(posType);
    return { parent: layer, position: plus(offsetPos, { x: isMirrored ? -offsetX : offsetX, y }), isMirrored };
  }

  private show(path: string, { parent, position, isMirrored, size = 1 }: Spot, onEnd?: Done): void {
    const { spineAnimation: animation, scaleX, scaleY, zIndex = 0 } = this.props;
    showEffect(this.waits, { parent, path, animation }, effect => {
      if (!effect) {
        onEnd?.();
        return;
      }
      const { node } = effect;
      node.position = position;
      node.scaleX = (scaleX || 1) * (isMirrored ? -size : size);
      node.scaleY = (scaleY || 1) * size;
      node.priority = Math.max(zIndex, 0);
      putBackAtEnd(effect, onEnd && this.waits.guard(onEnd));
    });
  }
}
