/*
 * Keeps one line on the map for each marching army and shows the player's own army at its post
 * while it is not marching. League events bring marches in through showMarch, which begins,
 * updates or ends a line; lateUpdate then moves the armies by server time and ends those that have
 * arrived. The lines are keyed by player, as is the battlefield's own list, and endMarch clears
 * both together.
 */
import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { Box, Nested, type Node, prefab } from '#engine';
import { LeagueHegemonyStageStatusType as Status } from '#enums';
import { bob } from '#ui/kit/effect/bob';
import { isSelf } from '#ui/people/isSelf';
import { tileKey } from '../../map/cells/tiles';
import { isUnderWay, type SlgMoveLineData } from '../../match/SlgMoveLineData';
import { MapLayer } from '../MapLayer';
import { type SlgMapPlayer, slgMapPlayer } from '../SlgMapPlayer';
import { type AttckLine, attckLine } from './AttckLine';

/** How far a head reaches beyond its line. */
const REACH = 200;
/** Where the own army waits, from the middle of its cell: above it, to the left of the roof. */
const POST = { x: -90, y: 120 };

/**
 * Two marches with the same key differ at most in pace, so the line can stay and only its times
 * are replaced.
 */
const wayOf = ({ currentPoint, targetPoint }: SlgMoveLineData) => `${tileKey(currentPoint)} ${tileKey(targetPoint)}`;

/** A line for each army that marches, and the player's own where it stands. */
export class MarchLayer extends MapLayer {
  lineContent!: Node;
  post!: Node;
  ownHead!: SlgMapPlayer;
  private readonly _lines = new Map<number, AttckLine>();

  protected override onBegin(): void {
    const { league } = dal;
    this.listen(league.evtOnMoveStatu, this.showMarch);
    this.listen(league.evtOnMoveSelfStatu, this.showOwnArmy);
    this.listen(league.evtSlgSelfDataChange, this.showOwnArmy);
    this.listen(league.evtSlgOver, this.showOwnArmy);
    this.listen(league.evtLeagueInfoUpdte, this._showLineStatu);
    this.listen(this._camera.evtViewChange, this.fitPost);
    bob(this.ownHead.node, 8, 0.8);
    this._showLineStatu();
  }

  protected override lateUpdate(): void {
    if (this._lines.size === 0) return;
    const now = timestampMs();
    const { markScale } = this._camera;
    for (const [playerId, line] of this._lines) {
      // The line's node stands on the target, so the two points are the ends of the way.
      line.node.active = this._camera.shows(line.origin, line.node, REACH);
      // Tested before visibility, so that a march also ends out of view. A Map allows its entries
      // to be deleted while it is being looped over.
      if (now >= line.march.endTime) this.endMarch(playerId);
      else if (line.node.active) line.advance(now, markScale);
    }
  }

  private _showLineStatu(): void {
    const marches = dal.league.battlefield?.moveStateLineList ?? new Map<number, SlgMoveLineData>();
    // Without a battlefield the list is empty and all lines end here.
    for (const playerId of this._lines.keys()) if (!marches.has(playerId)) this.endMarch(playerId);
    for (const march of marches.values()) this.showMarch(march);
    this.showOwnArmy();
  }

  private showMarch(march: SlgMoveLineData): void {
    const line = this._lines.get(march.playerId);
    // A march that has stopped or run out of time also ends the line that may still be drawn for
    // it.
    if (!isUnderWay(march) || march.endTime <= timestampMs()) this.endMarch(march.playerId);
    else if (!line || wayOf(line.march) !== wayOf(march)) this.beginLine(march);
    else line.updateLineData(march);
  }

  private beginLine(march: SlgMoveLineData): void {
    const { playerId, currentPoint, targetPoint, leagueId } = march;
    const line = attckLine.make();
    line.node.name = `March_${playerId}`;
    // The player's own line has the higher priority among the lines.
    line.node.priority = isSelf(playerId) ? 1 : 0;
    const [start, target] = [this._land.middleOf(currentPoint), this._land.middleOf(targetPoint)];
    line.setLineData(march, start, target, dal.league.buildings.colorOf(leagueId));
    // An army that turns to another target still has its old line, which must go before the new
    // one takes its place in the map.
    this._lines.get(playerId)?.node.destroy();
    this._lines.set(playerId, line);
    this.lineContent.addChild(line.node);
  }

  private endMarch(playerId: number): void {
    this._lines.get(playerId)?.node.destroy();
    this._lines.delete(playerId);
    // The shared list loses the march too, so that the next full update does not meet it again. A
    // player without a line does no harm here.
    dal.league.battlefield?.moveStateLineList.delete(playerId);
  }

  private showOwnArmy(): void {
    const { selfBattleLeagueData: own, isKnockedOut } = dal.league;
    // The army is either at its post or on its line, never at both. Without own data, or once
    // knocked out, the post is hidden.
    this.post.active = own !== undefined && own.selfArmyData !== Status.MOVING && !isKnockedOut;
    if (!own) return;
    const { playerId, iconId, headFrame, leagueId } = own.selfMovePathData;
    const { x, y } = this._land.middleOf(own.selfMapPoint);
    this.post.position = { x: x + POST.x, y: y + POST.y };
    this.post.grayscale = own.selfArmyData === Status.REBIRTH_ING;
    this.ownHead.setPlayerHeadData({ playerId, iconId, frameId: headFrame }, dal.league.buildings.colorOf(leagueId));
    this.fitPost();
    // The post and the line change in one step: an own army that is not moving loses any line it
    // still has.
    if (own.selfArmyData === Status.MOVING) this.showMarch(own.selfMovePathData);
    else this.endMarch(playerId);
  }

  private fitPost(): void {
    this.post.scale = this._camera.markScale;
  }
}

export const marchLayer = prefab(MarchLayer, f => (
  <Box width={0} height={0}>
    <Box name="Marches" bindNode={f.lineContent} width={0} height={0} />
    <Box name="OwnArmy" bindNode={f.post} width={0} height={0} active={false}>
      <Nested of={slgMapPlayer} bind={f.ownHead} />
    </Box>
  </Box>
));
