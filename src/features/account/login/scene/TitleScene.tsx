import { Box, Component, type Node, Particles, prefab, type Ref, Sprite, tween } from '#engine';
import { type LayerName, layer, SCENE } from './layers';

/** A part of the scene. Its picture belongs to the running engine, so that it is set when it loads. */
class Layer extends Sprite {
  part!: LayerName;

  protected override onLoad(): void {
    this.picture = layer(this.part);
  }
}

/** Where something stands, counted from the upper left corner of the scene to its middle. */
const at = (x: number, y: number) => ({ x: x - SCENE.width / 2, y: SCENE.height / 2 - y });

/** Seconds between two flights over the sky. */
const FLIGHTS = { crane: 11, rider: 17 } as const;

/** The game's first picture: halls on rocks over a sea of clouds, in the light of a rising sun. It never stands still. */
export class TitleScene extends Component {
  sun!: Node;
  /** Mist and clouds, the further ones first. */
  mists!: Node[];
  /** Rocks that float on the clouds. */
  rocks!: Node[];
  cranes!: Node[];
  rider!: Node;
  /** Texts stand on it. */
  veil!: Node;
  petals!: Particles;

  protected override onLoad(): void {
    this.petals.picture = layer('petal');
    const { y } = this.sun;
    this.sun.y = y - 90;
    tween(this.sun).to(5, { y }, 'quadOut').start();
    for (const [index, mist] of this.mists.entries()) this.drift(mist, 70 - 22 * index);
    for (const [index, rock] of this.rocks.entries()) this.float(rock, 4.5 + index);
    for (const [index, crane] of this.cranes.entries()) this.fly(crane, 1 + 0.9 * index, FLIGHTS.crane, 46);
    this.fly(this.rider, 3, FLIGHTS.rider, 170);
  }

  protected override onEnable(): void {
    this.node.parent?.on('sizeChange', this.cover, this);
    this.cover();
  }

  protected override onDisable(): void {
    this.node.parent?.off('sizeChange', this.cover, this);
  }

  /** Fills the screen, whatever its shape. The veil lies at the foot of what is seen. */
  private cover(): void {
    const { width = 0, height = 0 } = this.node.parent ?? {};
    this.node.scale = Math.max(width / SCENE.width, height / SCENE.height);
    this.veil.y = -height / this.node.scale / 2;
  }

  /** Two pictures side by side follow each other without a seam. */
  private drift(mist: Node, seconds: number): void {
    const { x } = mist;
    const back = () => (mist.x = x);
    tween(mist).by(seconds, { x: -SCENE.width }).call(back).repeat().start();
  }

  private float(rock: Node, seconds: number): void {
    const { y } = rock;
    tween(rock)
      .to(seconds, { y: y - 9 }, 'sineInOut')
      .to(seconds, { y }, 'sineInOut')
      .repeat()
      .start();
  }

  /** Crosses the sky from the left, rising, and comes again after a while. */
  private fly(flyer: Node, delay: number, pause: number, speed: number): void {
    const { x, y } = flyer;
    const way = SCENE.width + 2 * 150;
    const back = () => (flyer.position = { x, y });
    tween(flyer)
      .delay(delay)
      .by(way / speed, { x: way, y: way / 4 })
      .call(back)
      .delay(pause)
      .repeat()
      .start();
  }
}

const Drifting = ({ part, y, ...props }: { part: LayerName; y: number; bindNode: Ref<Node> }) => (
  <Box {...props} {...at(360, y)}>
    <Layer part={part} />
    <Layer part={part} x={SCENE.width} />
  </Box>
);

export const titleScene = prefab(TitleScene, f => (
  <Box name="TitleScene" width={SCENE.width} height={SCENE.height}>
    <Layer part="sky" />
    <Layer part="sun" bindNode={f.sun} {...at(360, 318)} />
    <Box bindNode={f.cranes.each} {...at(-150, 470)}>
      <Layer part="crane" />
      <Layer part="crane" x={-62} y={-24} scale={0.7} />
      <Layer part="crane" x={48} y={-36} scale={0.55} />
    </Box>
    <Layer part="far" {...at(360, 420)} />
    <Drifting part="haze" bindNode={f.mists.each} y={730} />
    <Layer part="isle" bindNode={f.rocks.each} {...at(486, 640)} opacity={170} />
    <Layer part="rider" bindNode={f.rider} {...at(-150, 560)} />
    <Drifting part="clouds" bindNode={f.mists.each} y={860} />
    <Layer part="pagoda" bindNode={f.rocks.each} {...at(196, 890)} />
    <Layer part="cottage" bindNode={f.rocks.each} {...at(566, 940)} />
    <Layer part="near" {...at(360, 1070)} />
    <Drifting part="clouds" bindNode={f.mists.each} y={1090} />
    <Layer part="veil" bindNode={f.veil} anchorY={0} />
    <Particles
      bind={f.petals}
      {...at(500, 0)}
      rate={1.6}
      life={[9, 14]}
      speed={[30, 70]}
      direction={[215, 255]}
      spreadX={900}
      size={[16, 12]}
      spin={[-60, 60]}
      follow={true}
    />
  </Box>
));
