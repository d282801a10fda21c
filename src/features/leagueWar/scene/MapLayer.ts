import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { CameraController } from './CameraController';
import type { WarLand } from './WarLand';

/** One kind of thing on the war's map. It follows the model by itself, once the map has come. */
export abstract class MapLayer extends UIBasePanel {
  protected land!: WarLand;
  protected camera!: CameraController;

  begin(land: WarLand, camera: CameraController): void {
    this.land = land;
    this.camera = camera;
    this.onBegin();
  }

  protected abstract onBegin(): void;
}
