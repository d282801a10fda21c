import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Component, Fill, Particles, prefab, type Touch } from '#engine';

/** Lies over the whole screen: sparks follow every finger, and the touch goes on to what lies below. */
export class AllClickView extends Component {
  static override readonly single = true;

  particle!: Particles;

  enableClickFlower(isOn: boolean): void {
    this.particle.node.active = isOn;
  }

  protected override onLoad(): void {
    UIRoot.instance.evtClickFlower.attach(this.enableClickFlower, this);
  }

  protected override onEnable(): void {
    const { node } = this;
    node.on('touchStart', this.press, this, true);
    node.on('touchMove', this.move, this, true);
    node.on('touchEnd', this.lift, this, true);
    node.on('touchCancel', this.lift, this, true);
  }

  protected override onDisable(): void {
    this.node.offTarget(this);
  }

  private press(touch: Touch): void {
    touch.passThrough();
    this.move(touch);
    this.particle.restart();
  }

  private move({ x, y }: Touch): void {
    this.particle.node.worldPosition = { x, y };
  }

  private lift(): void {
    this.particle.stop();
    dal.evtAllClickEnd.trigger();
  }
}

export const allClickView = prefab(AllClickView, f => (
  <Fill>
    <Particles
      bind={f.particle}
      path={piece.mark.star}
      auto={false}
      rate={36}
      life={[0.35, 0.7]}
      speed={[20, 90]}
      gravity={{ x: 0, y: -120 }}
      size={[14, 3]}
      spin={[-180, 180]}
    />
  </Fill>
));
