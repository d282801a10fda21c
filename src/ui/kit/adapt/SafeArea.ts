import { Align, Component, engine } from '#engine';

/** Keeps its node within the part of the screen that is free of notches and system bars, also after a turn of it. */
export class SafeArea extends Component {
  static override readonly single = true;
  static override readonly needs = [Align];
  /** Whether only the top counts: for a picture that begins below the notch, and goes on behind the system's bars. */
  onlyTop = false;

  protected override onEnable(): void {
    engine.stage.root.on('sizeChange', this.fit, this);
    this.fit();
  }

  protected override onDisable(): void {
    engine.stage.root.off('sizeChange', this.fit, this);
  }

  private fit(): void {
    const { size, safeArea } = engine.platform.screen;
    const { x, y, width, height } = safeArea;
    const top = size.height - y - height;
    const edges = this.onlyTop ? { top } : { left: x, bottom: y, right: size.width - x - width, top };
    Object.assign(this.getComponent(Align)!, edges);
  }
}
