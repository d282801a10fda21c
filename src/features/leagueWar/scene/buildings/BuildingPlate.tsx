/*
 * Shows a building's name, holder, lost hit points and garrison on a plate, with a mark above it
 * that pulses during a fight. BuildingLayer calls show with fresh data, which paints the texts and
 * bars and notes whether the building is held and guarded. BuildingLayer also sets isBrief as the
 * camera moves. Both paths end in showDetails, which alone decides whether holder and garrison are
 * visible, so neither can undo the other's choice.
 */
import { mix } from '#art/svg';
import { color } from '#art/theme';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  type Color,
  Column,
  Component,
  type Label,
  type Node,
  prefab,
  Row,
  type Shape,
  Shapes,
  Sprite,
  tween,
} from '#engine';
import { outlined, Text } from '#ui/kit/look/Text';
import { isSelf } from '#ui/people/isSelf';
import { mapArt } from '../../art/mapArt';
import type { SlgBuildingData } from '../../match/SlgBuildingData';
import { SlgMapPlayer, slgMapPlayer } from '../SlgMapPlayer';

const MOST_HEADS = 3;
const BAR = { width: 104, height: 9 };
const CLASH = { seconds: 0.25, scale: 0.55, swell: 0.68, y: 96 };

/**
 * The left edge stays put and only the width follows the share: at 0.25 the bar begins at x -52
 * and is 26 wide, so it empties towards the left.
 */
const barOf = (share: number, paint: Omit<Shape, 'kind'>): Shape => ({
  kind: 'rect',
  x: -BAR.width / 2,
  y: -BAR.height / 2,
  width: BAR.width * share,
  height: BAR.height,
  radius: 3,
  ...paint,
});

/** What is to be read of a building: its name, holder, hit points, garrison, and whether it is fought over. */
export class BuildingPlate extends Component {
  board!: Shapes;
  nameText!: Label;
  holderText!: Label;
  hpBar!: Shapes;
  garrison!: Node;
  heads!: Node;
  moreText!: Label;
  clash!: Node;
  private _isBrief = false;
  private _isHeld = false;
  private _isGuarded = false;

  /** Leaves out who holds it, which its colour tells, and who guards it. */
  set isBrief(isBrief: boolean) {
    // The layer sets this for each building in view whenever the view changes, so an unchanged
    // value ends here.
    if (isBrief === this._isBrief) return;
    this._isBrief = isBrief;
    this.showDetails();
  }

  show(data: SlgBuildingData, tint: Color): void {
    const isHeld = data.leagueId !== 0;
    const fill = mix(tint, color.nightDeep, isHeld ? 0.4 : 0.7);
    this.board.shapes = [{ kind: 'box', radius: 8, fill, fillOpacity: 0.92, stroke: tint, strokeWidth: 2 }];
    this.nameText.text = data.buildingName;
    this.holderText.text = data.zongName;
    this._isHeld = isHeld;
    this.clash.active = data.isBattleing;
    this.showHitPoints(data);
    this.showGarrison(data, tint);
    // Comes last, since it reads the held and guarded flags that the steps above have set.
    this.showDetails();
  }

  protected override onLoad(): void {
    // Swells from the scale the prefab starts with and returns to it, so the rounds join without a
    // jump.
    tween(this.clash)
      .to(CLASH.seconds, { scale: CLASH.swell })
      .to(CLASH.seconds, { scale: CLASH.scale })
      .repeat()
      .start();
  }

  private showHitPoints({ hpNow, hpMax, isMyCamp }: SlgBuildingData): void {
    // An undamaged building has no bar. Below zero, the hit points are drawn as an empty bar and
    // not as a negative width.
    this.hpBar.node.active = hpNow < hpMax;
    this.hpBar.shapes = [
      barOf(1, { fill: color.nightDeep, stroke: color.nightDeep, strokeWidth: 3 }),
      barOf(Math.max(hpNow, 0) / hpMax, { fill: isMyCamp ? color.jadeBright : color.cinnabarLight }),
    ];
  }

  private showDetails(): void {
    this.holderText.node.active = this._isHeld && !this._isBrief;
    this.garrison.active = this._isGuarded && !this._isBrief;
  }

  /** The player's own head has a place of its own, over the roof. */
  private showGarrison({ playerhead }: SlgBuildingData, tint: Color): void {
    const others = playerhead.filter(({ playerId }) => !isSelf(playerId));
    this._isGuarded = others.length > 0;
    UpdateLayoutItemList(this.heads, slgMapPlayer, others.slice(0, MOST_HEADS), (node, player) =>
      node.getComponent(SlgMapPlayer)!.setPlayerHeadData(player, tint),
    );
    // Five others give three heads and "+2". With three or fewer the number would be zero or
    // negative, so the label is hidden.
    this.moreText.node.active = others.length > MOST_HEADS;
    this.moreText.text = `+${others.length - MOST_HEADS}`;
  }
}

export const buildingPlate = prefab(BuildingPlate, f => (
  <Box width={0} height={0}>
    <Sprite name="Clash" bindNode={f.clash} picture={mapArt.clash()} y={CLASH.y} scale={CLASH.scale} active={false} />
    <Shapes name="HitPoints" bind={f.hpBar} {...BAR} y={10} />
    <Column anchorY={1} gap={0} align="center">
      <Column padding={[2, 10, 3, 10]} align="center" add={<Shapes bind={f.board} />}>
        <Text bind={f.nameText} size="small" tone="white" bold={true} wrap={false} />
        <Text bind={f.holderText} size="tiny" tone="light" wrap={false} />
      </Column>
      <Box bindNode={f.garrison} width={0} height={42}>
        <Row scale={0.64} gap={6}>
          <Row bindNode={f.heads} gap={4} />
          <Text bind={f.moreText} size="heading" tone="white" bold={true} {...outlined} />
        </Row>
      </Box>
    </Column>
  </Box>
));
