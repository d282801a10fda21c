import { mapArt } from '#art/maps';
import { footOf } from '#art/maps/sheets';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Node, prefab, Sprite } from '#engine';
import { art } from '../art';
import type { MapPoint } from '../map/views';
import { growthOf, landBox, landOf, planOf, type Standing } from './landArt';

class Growth extends Component {
  image!: Sprite;

  show(land: ReturnType<typeof landOf>, { thing, variant, x, y, scale }: Standing): void {
    const picture = mapArt.thing(land, thing, variant);
    this.image.picture = picture;
    Object.assign(this.node, { x, y: -y, scale, anchorY: footOf(picture.width) / picture.height });
  }
}

const growth = prefab(Growth, f => <Sprite bind={f.image} />);

/** The garden that a map's points and ways lie in. */
export class Land extends Component {
  soil!: Sprite;
  growth!: Node;
  private _mapId = 0;

  show(mapId: number, points: readonly MapPoint[]): void {
    if (mapId === this._mapId) return;
    this._mapId = mapId;
    const plan = planOf(points);
    const { left, top, width, height } = landBox(plan);
    this.soil.picture = art.land(mapId, plan);
    Object.assign(this.soil.node, { anchorX: left / width, anchorY: 1 - top / height });
    UpdateLayoutItemList(this.growth, growth, growthOf(mapId, plan), (node, standing) =>
      node.getComponent(Growth)!.show(landOf(mapId), standing),
    );
  }
}

export const land = prefab(Land, f => (
  <Box width={0} height={0}>
    <Sprite bind={f.soil} />
    <Box bindNode={f.growth} width={0} height={0} />
  </Box>
));
