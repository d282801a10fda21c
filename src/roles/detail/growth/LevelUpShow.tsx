import { dal } from '#core/dal';
import { Box, Component, type Node, prefab, stopTweens, type Timer } from '#engine';
import { EWindowType } from '#enums';
import { ESoundType } from '#ui/kit/ESoundType';
import { SpineKit } from '#ui/kit/effect';
import { playSound } from '#ui/kit/playSound';
import { NodePoolComp } from '#ui/kit/pool';
import { PopupHold } from '#ui/kit/queue/PopupHold';
import type { RoleChange } from '../../Role';
import { FEET_Y, POWER_Y } from '../parts';
import { LEVEL_UP, POWER_SWEEP } from './effectPaths';
import { RoleInfoUpLevelItem, STAGGER, upLevelItem } from './RoleInfoUpLevelItem';

const BREAK_WINDOWS = [EWindowType.ROLE_INFO_BREAK_CONFIRM, EWindowType.ROLE_INFO_BREAK];

/** Place of the gained attributes: beside the figure, and not as far out as its equipment. */
const GAINS_X = 164;

const effect = prefab(SpineKit, () => <Box />);

/** What is seen and heard of a new level. A held button brings ten a second, so its nodes are used again. */
export class LevelUpShow extends Component {
  /** Each of the three pools lends nodes to its own node. */
  figureEffects!: NodePoolComp;
  powerEffects!: NodePoolComp;
  tips!: NodePoolComp;
  popups!: PopupHold;
  /** The levels whose gains wait until the lines before them have risen. */
  private _untold: RoleChange | undefined;
  private _telling: Timer | undefined;

  play(change: RoleChange): void {
    this.popups.hold();
    playSound(ESoundType.UPGRADE);
    playFrom(this.figureEffects, LEVEL_UP, 'animation');
    playFrom(this.powerEffects, POWER_SWEEP, 'saoguang');
    const { newInfo } = change;
    const { oldInfo } = this._untold?.newInfo === newInfo ? this._untold : change;
    this._untold = { oldInfo, newInfo };
    if (!this._telling) this.tellGains();
  }

  /** Ends at once: the next role on the stage has gained nothing. */
  clear(): void {
    this._untold = undefined;
    this._telling?.stop();
    this._telling = undefined;
    for (const pool of [this.figureEffects, this.powerEffects, this.tips]) {
      for (const node of [...pool.node.children]) {
        stopTweens(node);
        pool.putItem(node);
      }
    }
  }

  /** One line after the other: levels that come faster are told as one, or their lines would cover each other. */
  private tellGains(): void {
    const change = this._untold;
    this._untold = undefined;
    this._telling = undefined;
    if (!change) return;
    const changes = [...dal.attribute.getAttributeChangeMapByRoleInfo(change.oldInfo, change.newInfo).values()];
    const gains = changes.map(({ changeInfo }) => changeInfo).filter(({ value }) => value > 0);
    for (const [index, gain] of gains.entries()) {
      const tip = borrow(this.tips);
      tip.getComponent(RoleInfoUpLevelItem)!.updateView(gain, index, () => this.tips.putItem(tip));
    }
    this._telling = this.after(STAGGER * gains.length, this.tellGains);
  }
}

function borrow(pool: NodePoolComp): Node {
  const node = pool.getItem()!;
  pool.node.addChild(node);
  return node;
}

function playFrom(pool: NodePoolComp, path: string, animation: string): void {
  const item = borrow(pool);
  SpineKit.createOrUpdate({ item, path, animation, completeCallback: () => pool.putItem(item) });
}

/** Stands in the middle of the stage. */
export const levelUpShow = prefab(LevelUpShow, f => (
  <Box width={0} height={0} add={<PopupHold bind={f.popups} waitsFor={BREAK_WINDOWS} />}>
    <NodePoolComp bind={f.figureEffects} itemPre={effect} initNum={0} y={FEET_Y} scale={1.7} />
    <NodePoolComp bind={f.powerEffects} itemPre={effect} initNum={0} y={POWER_Y} />
    <NodePoolComp name="Gains" bind={f.tips} itemPre={upLevelItem} initNum={0} x={GAINS_X} y={FEET_Y + 10} />
  </Box>
));
