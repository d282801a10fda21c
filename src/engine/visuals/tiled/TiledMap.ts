/*
 * Turns a read map into nodes, and makes them anew when another map is set or the node's anchor
 * changes. `rebuild` destroys the old layer nodes before it makes new ones, so a `TileLayer` kept
 * from `layers` or `layer` must be fetched again afterwards. Without a map no layers remain, but
 * the node keeps its last size.
 */
import { Component } from '../../scene/Component';
import { Node } from '../../scene/Node';
import type { MapData } from './readTiledMap';
import { TileLayer } from './TileLayer';

/**
 * Shows a map. Each of its layers is a child node of that name, below all other children, with a `TileLayer`; the node
 * takes the map's size.
 */
export class TiledMap extends Component {
  static override readonly single = true;
  private _map: MapData | undefined;
  private _layers: readonly TileLayer[] = [];

  get map(): MapData | undefined {
    return this._map;
  }
  set map(value: MapData | undefined) {
    if (this._map === value) return;
    this._map = value;
    this.node.on('anchorChange', this.rebuild, this);
    this.rebuild();
  }

  get layers(): readonly TileLayer[] {
    return this._layers;
  }

  /**
   * Of several layers with the same name, the first in the map's order is found.
   */
  layer(name: string): TileLayer | undefined {
    return this._layers.find(layer => layer.node.name === name);
  }

  private rebuild(): void {
    const { _map: map, node } = this;
    for (const layer of this._layers) layer.node.destroy();
    this._layers = [];
    if (!map) return;
    const { width, height } = map.grid.size;
    node.setSize(width, height);
    this._layers = map.layers.map((layer, i) => {
      const child = new Node(layer.name);
      child.setSize(width, height);
      child.setAnchor(node.anchorX, node.anchorY);
      child.position = layer;
      // Goes from 0 to 1 in the map but up to 255 on a node: 0.5 becomes 127.5.
      child.opacity = layer.opacity * 255;
      child.active = layer.isVisible;
      const made = child.addComponent(TileLayer);
      made.show(map, layer);
      node.addChild(child, i);
      return made;
    });
  }
}
