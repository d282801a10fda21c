import type { BattleKillInfo } from '#battle/flow/BattleFightMsgInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { AssetKit } from '#core/assets/AssetKit';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { SoundKit } from '#core/sound/SoundKit';
import { Component, type Node, prefab, Sprite, stopTweens, tween, type Vec2 } from '#engine';
import { ESoundType } from '#ui/kit/ESoundType';
import { playOnce } from '#ui/kit/effect';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { Point } from '../Point';
import type { BattleWindow } from '../scene/BattleWindow';
import { labelSpeed } from '../scene/Waits';

const { KILL1, KILL2, KILL3, KILL4, KILL5, KILL6 } = ESoundType;
const VOICES = [KILL1, KILL2, KILL3, KILL4, KILL5, KILL6];
const ABOVE_FEET = 80;
/** Seconds between two emblems of one fighter. */
const GAP = 0.2;

/** The count of a fighter's kills, on a stroke of blood. */
export class BattleKillLabel extends Component {
  icon!: Sprite;
  /** The flash. */
  spine!: Node;
  /** The stroke of blood behind the count. */
  spine2!: Node;

  /** Shows a count. It replaces a lower one that may still be visible. */
  play(count: number, position: Vec2): void {
    const { node } = this;
    const icon = this.icon.node;
    const size = 1 + 0.1 * (count - 1);
    const speed = labelSpeed();
    const voice = VOICES[count - 1];
    if (voice) SoundKit.instance?.playOneShot(PathConfig.Sound_Skill.setValues(voice));
    this.icon.path = AssetKit.calculateI18nPath(PathConfig.Img_Kill_Big_Label.setValues(count));
    stopTweens(this);
    Object.assign(node, { ...position, active: true, opacity: 255 });
    icon.scale = 0.1;
    this.flash(this.spine2, 's2', size);
    tween(this)
      .delay(0.1 / speed)
      .parallel(
        tween(icon)
          .to(0.4 / speed, { scale: 1.1 * size }, 'quadOut')
          .to(0.1 / speed, { scale: size }),
        tween(node)
          .delay(0.9 / speed)
          .by(0.4 / speed, { y: 40, opacity: -255 }),
        tween(icon)
          .delay(0.3 / speed)
          .call(() => this.flash(this.spine, 's1', size)),
      )
      .call(() => Object.assign(node, { active: false }))
      .start();
  }

  private flash(item: Node, animation: string, size: number): void {
    item.scale = 1.5 * size;
    playOnce(item, PathConfig.Spine_Kill_Label, animation);
  }
}

export const battleKillLabel = prefab(BattleKillLabel, f => (
  <Point>
    <Point bindNode={f.spine2} />
    <Point bindNode={f.spine} />
    <Sprite bind={f.icon} />
  </Point>
));

/** Cheers the battle's first kill, and every one of a fighter from its second on. Each killer keeps its emblem. */
export class BattleKillPanel extends UIBasePanel {
  private _window!: BattleWindow;
  private readonly _labels = new Map<number, BattleKillLabel>();
  private readonly _waiting = new Map<number, number>();

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.battle.evtBattleKillAni, this.onKill);
  }

  init(window: BattleWindow): void {
    this._window = window;
  }

  clear(): void {
    this.node.removeAllChildren();
    this._labels.clear();
    this._waiting.clear();
  }

  private onKill({ grid, firstKill, killGridList: { length: count } }: BattleKillInfo): void {
    if (!BattleConfig.isRoleGrid(grid) || (count <= 1 && !firstKill)) return;
    const { waits } = this._window;
    const before = this._waiting.get(grid) ?? 0;
    this._waiting.set(grid, before + 1);
    waits.fixed((GAP * before) / labelSpeed(), () => {
      this.playBattleKillLabel(grid, count);
      waits.fixed(GAP / labelSpeed(), () => this._waiting.set(grid, this._waiting.get(grid)! - 1));
    });
  }

  /** Shows the emblem at the killer's own place, since numbers rise where it has struck. */
  private playBattleKillLabel(grid: number, count: number): void {
    const { battleRolePanel: fighters } = this._window;
    const killer = fighters.getRoleItem(grid);
    if (!killer) {
      console.warn('找不到仙灵', grid);
      return;
    }
    const label = this._labels.get(grid) ?? battleKillLabel.make();
    const { x, y } = killer.battlePos;
    this._labels.set(grid, label);
    this.node.addChild(label.node);
    label.play(count, this.node.toLocal(fighters.node.toWorld({ x, y: y + ABOVE_FEET })));
  }
}
