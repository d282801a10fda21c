import { statureOf } from '#art/creatures/ids';
import { SPOT } from '#art/era/layout';
import { glyphPicture } from '#art/glyphPicture';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, type Node, prefab, Sprite, tween, type Vec2 } from '#engine';
import { EnumMapResourceType } from '#enums';
import { SpineKit } from '#ui/kit/effect';
import type { MapCreature } from '../../map';
import { imageOfRole } from '../../views/images';
import { eraImage } from '../art';
import { isFinished, isGone, isStillHidden } from './eraObjects';

const FADE_OUT = 0.8;
const ROLE_SCALE = 0.56;
/** How high the swords hang above an enemy of a person's size. */
const SWORDS_HEIGHT = 164;
/** The area above an object's foot in which a tap counts for it. */
const BODY = { halfWidth: 46, height: 120 } as const;

/** One object of an era map: a picture, an effect or an enemy's leader. Its foot is at the node's place. */
export class EraMapImageCreature extends Component {
  icon!: Sprite;
  spineKit!: SpineKit;
  swords!: Node;
  private _object!: MapCreature;
  private _isFading = false;

  get object(): MapCreature {
    return this._object;
  }

  setData(object: MapCreature): void {
    this._object = object;
    const look = object.resConfig!;
    const source = look.resourcesId() ?? '';
    if (look.type() === EnumMapResourceType.ROLE) this.showRole(imageOfRole(Number(source)));
    else if (look.type() === EnumMapResourceType.EFFECT) this.showSkeleton(source, look.anamationID()?.split('|')[0]);
    else this.icon.node.active = true;
    this.refresh();
  }

  /** Shows the state that the model has for its object. */
  refresh(): void {
    const { object, node } = this;
    if (isGone(object)) {
      this.fadeOut();
      return;
    }
    node.active = !isStillHidden(object);
    const [before, after = before] = (object.resConfig?.resourcesId() ?? '').split('|');
    if (this.icon.node.active) this.icon.path = eraImage(isFinished(object) ? after : before);
  }

  /** Whether a point of the screen lies on what stands here. */
  covers(point: Vec2): boolean {
    const { x, y } = this.node.toLocal(point);
    return Math.abs(x) <= BODY.halfWidth && y >= 0 && y <= BODY.height;
  }

  private showRole(image: number): void {
    this.spineKit.node.scale = ROLE_SCALE;
    this.showSkeleton(PathConfig.getSpineRole(image), 'stand');
    this.swords.active = true;
    this.swords.y = SWORDS_HEIGHT * statureOf(image);
  }

  private showSkeleton(path: string, animation = ''): void {
    Object.assign(this.spineKit, { animation, path });
    this.spineKit.node.active = true;
  }

  private fadeOut(): void {
    if (this._isFading) return;
    this._isFading = true;
    tween(this.node)
      .to(FADE_OUT, { opacity: 0 })
      .call(() => (this.node.active = false))
      .start();
  }
}

export const imageCell = prefab(EraMapImageCreature, f => (
  <Box width={0} height={0}>
    <Sprite bind={f.icon} width={SPOT.width} height={SPOT.height} y={SPOT.height / 2 - SPOT.foot} active={false} />
    <SpineKit bind={f.spineKit} isLoop={true} active={false} />
    <Sprite
      bindNode={f.swords}
      picture={glyphPicture('crossedSwords', 'cinnabar')}
      width={44}
      height={44}
      active={false}
    />
  </Box>
));
