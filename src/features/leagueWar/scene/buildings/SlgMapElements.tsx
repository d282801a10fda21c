/*
 * Draws one building with its coloured ground, ward and siege, and plays a short effect when it is
 * captured or hit. setMapElementsData keeps the data it was last given and compares the next with
 * it to choose the effect. The picture's size also gives the roof's height and the area that
 * answers to a tap.
 */
import { Box, type Color, Component, inRect, type Node, prefab, Sprite, tween, type Vec2 } from '#engine';
import { FOOT } from '../../art/buildings';
import { mapArt } from '../../art/mapArt';
import type { SlgBuildingData } from '../../match/SlgBuildingData';
import { siege } from './Siege';

/** The share of the picture's width that the building itself takes up. */
const SOLID_SHARE = 0.7;
const BURST = { seconds: 0.9, scale: 3 };
const SHAKE = { seconds: 0.05, reach: 8 };

/** A building in its holder's colour. Its node stands in the middle of its cell. */
export class SlgMapElements extends Component {
  house!: Sprite;
  base!: Sprite;
  burst!: Sprite;
  ward!: Node;
  private _shown: SlgBuildingData | undefined;
  /** Few are ever fought over. */
  private _siege: Node | undefined;

  /** The height of its roof. */
  get top(): number {
    return (this.house.picture?.height ?? 0) - FOOT;
  }

  setMapElementsData(data: SlgBuildingData, color: Color, isWarded: boolean): void {
    const before = this._shown;
    this._shown = data;
    this.house.picture = mapArt.building(data.res, color);
    this.base.tint = color;
    this.base.node.active = data.leagueId !== 0;
    this.ward.active = isWarded;
    this.showSiege(data.isBattleing);
    // Neither the first data nor a change out of view is played. BuildingLayer calls this before
    // it switches the node on, which is what keeps missed events silent.
    if (!before || !this.node.activeInHierarchy) return;
    // A change of holder goes first: a capture that also lowers the hit points bursts and does not
    // shake.
    if (data.leagueId !== before.leagueId) this.celebrate(color);
    else if (data.hpNow < before.hpNow) this.shake();
  }

  /** Whether a point of the map lies on its walls or roof. */
  covers({ x, y }: Vec2): boolean {
    // A picture 200 wide answers from -70 to 70 around the cell's middle. Without a picture the
    // width is zero.
    const width = (this.house.picture?.width ?? 0) * SOLID_SHARE;
    return inRect(
      { x: -width / 2, y: -FOOT, width, height: this.top + FOOT },
      { x: x - this.node.x, y: y - this.node.y },
    );
  }

  private showSiege(isBesieged: boolean): void {
    // Made at the first fight and then kept, so later fights only switch it on and off.
    if (isBesieged && !this._siege) this.node.addChild((this._siege = siege.make().node));
    if (this._siege) this._siege.active = isBesieged;
  }

  private celebrate(color: Color): void {
    const { node } = this.burst;
    this.burst.tint = color;
    // The last burst left the node large and transparent, so each one starts from fresh values.
    Object.assign(node, { active: true, scale: 1, opacity: 255 });
    tween(node)
      .to(BURST.seconds, { scale: BURST.scale, opacity: 0 }, 'sineOut')
      .call(() => (node.active = false))
      .start();
  }

  private shake(): void {
    const { seconds, reach } = SHAKE;
    tween(this.house.node).to(seconds, { x: reach }).to(seconds, { x: -reach }).to(seconds, { x: 0 }).repeat(2).start();
  }
}

export const slgMapElements = prefab(SlgMapElements, f => (
  <Box width={0} height={0}>
    <Sprite bind={f.base} picture={mapArt.claim()} scale={1.25} />
    <Sprite bind={f.burst} picture={mapArt.burst()} active={false} />
    <Sprite bind={f.house} anchorY={0} y={-FOOT} />
    <Sprite name="Ward" bindNode={f.ward} picture={mapArt.ward()} anchorY={0} y={-FOOT} active={false} />
  </Box>
));
