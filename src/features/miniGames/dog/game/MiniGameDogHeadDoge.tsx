import { Box, prefab } from '#engine';
import { CircleCollider, RigidBody } from '#engine/physics';
import { SpineKit } from '#ui/kit/effect';
import { DOG_SKELETON } from '../art/creatures';
import { AREA, DOG } from '../level';
import { pieceSize } from '../pieces';
import { Piece } from './Piece';
import { Tag } from './Tag';

export enum MiniGameDogHeadDogeStatus {
  normal = 0,
  hurt = 1,
  dead = 2,
}

const { normal, hurt, dead } = MiniGameDogHeadDogeStatus;
const RADIUS = pieceSize(DOG).width / 2;
const CRYING_TICKS = 3;
/** From a dog's left edge to the point that must stay within the area's width. */
const REACH = 125;

/** A dog. It stands still until the line is drawn, and one sting or burn is its end. */
export class MiniGameDogHeadDoge extends Piece {
  dogSpine!: SpineKit;
  body!: RigidBody;
  collider!: CircleCollider;
  private _status = normal;
  private _hurtTicks = 0;

  protected override onLoad(): void {
    this.body.sleep();
    this.collider.onContact = ({ tag }) => {
      if (this._status === normal && (tag === Tag.BEE || tag === Tag.HAZARD)) this.beHurt();
    };
  }

  get isUnhurt(): boolean {
    return this._status === normal;
  }

  get isLost(): boolean {
    return this._status === dead || this.checkIsOverSide();
  }

  tick(): void {
    if (this._status === hurt && ++this._hurtTicks >= CRYING_TICKS) this._status = dead;
  }

  private beHurt(): void {
    this._status = hurt;
    this.dogSpine.animation = 'cry';
  }

  private checkIsOverSide(): boolean {
    const { x, y } = this.center;
    const reach = x - RADIUS * this.info.scale + REACH;
    return reach > AREA.width || reach <= 0 || y < 0;
  }
}

export const dogePrefab = prefab(MiniGameDogHeadDoge, f => (
  <Box
    name="Dog"
    anchorX={0}
    anchorY={0}
    add={[
      <RigidBody bind={f.body} fixedRotation={true} />,
      <CircleCollider bind={f.collider} radius={RADIUS} offset={{ x: RADIUS, y: RADIUS }} friction={0.5} />,
    ]}
  >
    <SpineKit bind={f.dogSpine} path={DOG_SKELETON} animation="smile" isLoop={true} x={RADIUS} y={RADIUS} />
  </Box>
));
