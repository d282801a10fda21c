/*
 * Ranks fighters by total damage and slides their icons along a track. A timer rereads the damage
 * totals, and each refresh sends icons that lost their rank back to the right and gives the others
 * their number and place. The map from grid to icon links one refresh to the next: an icon belongs
 * to its grid until it drops out.
 */
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Box, Component, Label, Nested, prefab, stopTweens, tween } from '#engine';
import { Divider } from '#ui/kit/look';
import { NodePoolComp } from '#ui/kit/pool/NodePoolComp';
import { Point } from '../Point';
import { type CasterIcon, casterIcon } from './CasterIcon';

const RANKS = 5;
/** Seconds. */
const [REFRESH, MOVE] = [0.5, 0.4];
const MARGIN = 50;
const OWN = { color: 0xfff17e, outlineColor: 0x34757b };
const ENEMY = { color: 0xffffff, outlineColor: 0x7b3446 };

export class BattleRankIcon extends Component {
  icon!: CasterIcon;
  numLabel!: Label;

  updateView(grid: number, damageTotal: number): void {
    this.icon.show(grid);
    Object.assign(this.numLabel, dal.battle.isSelfGrid(grid) ? OWN : ENEMY, { text: FormatCommonNum(damageTotal) });
  }

  /**
   * Stops a slide under way, so the new one starts from where the icon is now. The tween comes
   * back unstarted, so callers can append to it and must start it.
   */
  slideTo(x: number) {
    stopTweens(this.node);
    this.node.priority = -x;
    return tween(this.node).to(MOVE, { x });
  }
}

export const battleRankIcon = prefab(BattleRankIcon, f => (
  <Point>
    <Nested of={casterIcon} bind={f.icon} />
    <Label bind={f.numLabel} fontSize={18} bold={true} outlineWidth={2} wrap={false} y={-40} />
  </Point>
));

/** The five who have dealt the most, racing from the right to the left. */
export class BattleRankPanel extends Component {
  nodePoolLayer!: NodePoolComp;
  private readonly _rankIconMap = new Map<number, BattleRankIcon>();

  init(damageTotalMap: ReadonlyMap<number, number>): void {
    this.node.active = BattleConfig.IsShowDamageRank && !dal.battle.battleCreateInfo?.isSkillPreview;
    // The timer keeps this very map, so damage has to be added to it in place.
    if (this.node.active) this.every(REFRESH, () => this.refresh(damageTotalMap));
  }

  refresh(damageTotalMap: ReadonlyMap<number, number>): void {
    const ranking = [...damageTotalMap].sort(([, a], [, b]) => b - a).slice(0, RANKS);
    // With no entries, or a highest total of 0, the icons stay as they are.
    if (!ranking[0]?.[1]) return;
    for (const grid of this._rankIconMap.keys()) if (!ranking.some(([ranked]) => ranked === grid)) this.dropOut(grid);
    const track = this.node.width - 2 * MARGIN;
    for (const [rank, [grid, damageTotal]] of ranking.entries()) {
      const icon = this._rankIconMap.get(grid) ?? this.enter(grid);
      icon.updateView(grid, damageTotal);
      // At a width of 560 the track is 460: rank 0 goes to -510, rank 1 to -395 and rank 4 to -50.
      icon.slideTo(-track * (1 - rank / (RANKS - 1)) - MARGIN).start();
    }
  }

  private enter(grid: number): BattleRankIcon {
    const icon = this.nodePoolLayer.getItem()!.getComponent(BattleRankIcon)!;
    icon.node.x = 0;
    this.nodePoolLayer.node.addChild(icon.node);
    this._rankIconMap.set(grid, icon);
    return icon;
  }

  private dropOut(grid: number): void {
    const icon = this._rankIconMap.get(grid)!;
    // Forgotten before the slide: if the grid ranks again meanwhile, it gets another icon, and
    // this one still reaches the pool.
    this._rankIconMap.delete(grid);
    icon
      .slideTo(0)
      .call(() => this.nodePoolLayer.putItem(icon.node))
      .start();
  }
}

export const battleRankPanel = prefab(BattleRankPanel, f => (
  <Box width={560} height={60}>
    <Divider left={0} right={0} centerY={0} />
    <NodePoolComp
      bind={f.nodePoolLayer}
      itemPre={battleRankIcon}
      initNum={0}
      width={0}
      height={0}
      right={0}
      centerY={0}
    />
  </Box>
));
