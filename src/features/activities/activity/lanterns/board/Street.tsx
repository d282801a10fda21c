import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, between, Component, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { EActHuaDengStreetGridType as Kind } from '#enums';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { SuperSpineKit } from '#ui/kit/effect/SuperSpineKit';
import type { WitchAdventureActivityInfo } from '../../records';
import { art } from '../art';
import { DIE_PUPPET } from '../art/puppets';
import { lampBearer } from '../lampBearer';
import { START_SQUARE } from '../rules';
import { gridItem, type HuaDengStreetGridItem } from './HuaDengStreetGridItem';
import { BOARD, placeOf } from './places';

const HOP_TIME = 0.23;
const HOP_HEIGHT = 30;
/** The piece stands in front of a stall, and leaves some of it to be seen. */
const FEET = { x: -12, y: -44 };

/** The stalls, the piece and the die. It plays what it is told, and knows nothing of requests. */
export class Street extends Component {
  gameLive!: Node;
  pieceNode!: Node;
  chessNode!: SuperSpineKit;
  diceAnimation!: SpineKit;
  onGridTap: (gridIdx: number, node: Node) => void = () => {};
  /** The grid on which the piece is seen. During a walk the record is ahead of it. */
  id = START_SQUARE;
  private readonly _board = new Map<number, HuaDengStreetGridItem>();

  protected override onLoad(): void {
    this.chessNode.updateSpinePath(PathConfig.getSpineRole(lampBearer()?.image() ?? 0));
  }

  /** Ends whatever plays, and shows all as the record has it. */
  show(record: WitchAdventureActivityInfo): void {
    for (const gridIdx of dal.tploader.actHuaDengGirdTpl.getGridIdxForActId(record.actId)) {
      const grid = record.gridAt(gridIdx);
      if (grid) (this._board.get(gridIdx) ?? this.addGrid(gridIdx)).show(grid);
    }
    this.stop();
    this.id = record.advInfo.pos;
    this.pieceNode.position = placeOf(this.id);
    if (this.chessNode.skeleton.animation !== 'daiji') this.chessNode.setAnimation(0, 'daiji', true);
  }

  /** Stops the die and the walk. What was to follow them is dropped. */
  stop(): void {
    stopTweens(this.pieceNode);
    this.diceAnimation.setCompleteCallback(undefined);
    this.diceAnimation.node.active = false;
  }

  showDiceAnimation(face: number, isShort: boolean, then: () => void): void {
    const last = String(face);
    this.diceAnimation.node.active = true;
    this.diceAnimation.animationList = isShort ? [last] : ['ruchang', last];
    this.diceAnimation.setCompleteCallback(({ animation }) => animation.name === last && then());
  }

  /** Hops from grid to grid. Star lamps light up on the way, other stalls only at its end. */
  walk(grids: readonly number[], onStar: () => void, then: () => void): void {
    const [next, ...rest] = grids;
    if (next === undefined) {
      then();
      return;
    }
    this.hopTo(next, () => {
      const stall = this._board.get(next);
      if (stall?.type === Kind.STAR) onStar();
      if (stall?.type === Kind.STAR || rest.length === 0) stall?.showSpine();
      this.walk(rest, onStar, then);
    });
  }

  private hopTo(gridIdx: number, then: () => void): void {
    const [from, to] = [placeOf(this.id), placeOf(gridIdx)];
    if (to.x !== from.x) this.chessNode.mirrored = to.x > from.x;
    this.chessNode.setAnimation(0, 'tiao', false);
    tween(this.pieceNode)
      .run(HOP_TIME, share => {
        const { x, y } = between(from, to, share);
        this.pieceNode.x = x;
        this.pieceNode.y = y + HOP_HEIGHT * Math.sin(Math.PI * share);
      })
      .call(() => {
        this.id = gridIdx;
        then();
      })
      .start();
  }

  private addGrid(gridIdx: number): HuaDengStreetGridItem {
    const stall = gridItem.make();
    const { node } = stall;
    node.name = `Grid${gridIdx}`;
    node.position = placeOf(gridIdx);
    node.addComponent(Button).onClick = () => this.onGridTap(gridIdx, node);
    this.gameLive.addChild(node);
    this._board.set(gridIdx, stall);
    return stall;
  }
}

export const street = prefab(Street, f => (
  <Box {...BOARD}>
    <Sprite picture={art.street()} />
    <Box bindNode={f.gameLive} />
    <Box name="Piece" bindNode={f.pieceNode}>
      <Sprite picture={art.halo()} x={FEET.x} y={FEET.y + 40} />
      <SuperSpineKit bind={f.chessNode} {...FEET} scale={0.44} />
    </Box>
    <SpineKit name="Die" bind={f.diceAnimation} path={DIE_PUPPET} active={false} />
  </Box>
));
