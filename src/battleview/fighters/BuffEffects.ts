import { dal } from '#core/dal';
import { Component, type Node } from '#engine';
import { putSpineNode, type SuperSpineKit } from '#ui/kit/effect';
import { type BuffEffect, buffEffectPath } from '../display/BuffDisplay';
import { displayStore } from '../display/displayStore';
import { putBackAtEnd, showEffect } from '../scene/showEffect';
import { speedNum, Waits } from '../scene/Waits';

/** What plays for one buff, or is on its way. */
interface Playing {
  readonly waits: Waits;
  readonly effects: Set<SuperSpineKit>;
}

interface Layers {
  readonly bottom: Node;
  readonly top: Node;
  /** How much taller than others the fighter is. */
  readonly lifebarOffsetY: number;
  /** The size of effects on its body. Those at its head do not grow. */
  readonly scale: number;
}

/** What is seen of buffs on their carrier's body. */
export class BuffEffects extends Component {
  private readonly _playing = new Map<number, Playing>();

  /** Starts what is new and ends what has gone. */
  follow(buffIds: readonly number[], layers: Layers): void {
    for (const id of this._playing.keys()) if (!buffIds.includes(id)) this.end(id);
    for (const id of buffIds) if (!this._playing.has(id)) this.begin(id, layers);
  }

  /** The buff has been put on anew: an effect that has played out may show again. */
  renew(buffId: number): void {
    if (this._playing.get(buffId)?.effects.size === 0) this.end(buffId);
  }

  updatePlaySpeedScale(): void {
    for (const { effects } of this._playing.values()) for (const effect of effects) effect.timeScale = speedNum();
  }

  protected override onDestroy(): void {
    for (const { waits } of this._playing.values()) waits.cancel();
  }

  private begin(buffId: number, layers: Layers): void {
    const row = dal.tploader.buffTpl.getBuffTpl(buffId);
    if (!row?.effectId()) return;
    const config = displayStore.getBuffConfig(row.effectId());
    if (!config) console.warn('找不到BuffDisplay', row.effectId());
    const playing = { waits: new Waits(), effects: new Set<SuperSpineKit>() };
    this._playing.set(buffId, playing);
    for (const entry of config?.effectList ?? [])
      playing.waits.scaled(entry.showDelayTime ?? 0, () => show(entry, row.effectLoop(), layers, playing));
  }

  private end(buffId: number): void {
    const { waits, effects } = this._playing.get(buffId)!;
    this._playing.delete(buffId);
    waits.cancel();
    for (const { node } of effects) putSpineNode(node);
  }
}

function show(entry: BuffEffect, loop: boolean, layers: Layers, { waits, effects }: Playing): void {
  const { under_show, playAnim: animation, effectScale, posX = 0, posY = 0, isLifeBarOffsetY } = entry;
  const parent = under_show === 1 ? layers.bottom : layers.top;
  showEffect(waits, { parent, path: buffEffectPath(entry), animation, loop }, effect => {
    if (!effect) return;
    effect.node.position = { x: posX, y: posY + (isLifeBarOffsetY ? layers.lifebarOffsetY : 0) };
    effect.node.scale = (effectScale || 1) * (isLifeBarOffsetY ? 1 : layers.scale);
    effects.add(effect);
    if (!loop) putBackAtEnd(effect, () => effects.delete(effect));
  });
}
