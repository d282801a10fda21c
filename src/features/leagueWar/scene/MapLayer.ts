import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { CameraController } from './CameraController';
import type { WarLand } from './WarLand';

/** One kind of thing on the war's map. It follows the model by itself, once the map has come. */
export abstract class MapLayer extends UIBasePanel {
  protected _land!: WarLand;
  protected _camera!: CameraController;

  begin(land: WarLand, camera: CameraController): void {
    this._land = land;
    this._camera = camera;
    this.onBegin();
  }

  protected abstract onBegin(): void;
}
