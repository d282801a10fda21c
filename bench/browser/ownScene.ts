import { Engine, Node, runEngine, Sprite } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { Renderer } from '#engine/render/Renderer';
import { GROUPS, MOVING, PIXELS, type Scene, SPRITES, stepOf, tile } from './scene';

/** The measured scene as the game would build it. */
export async function ownScene(): Promise<Scene> {
  const host = document.getElementById('game')!;
  const engine = new Engine(new BrowserPlatform(host));
  runEngine(engine);
  const canvas = host.querySelector('canvas')!;
  const renderer = await Renderer.start(engine, canvas);
  renderer.fit(PIXELS);
  const moving: Node[] = [];
  for (let group = 0; group < GROUPS; group++) {
    const parent = new Node(`group ${group}`);
    engine.stage.root.addChild(parent);
    for (let i = 0; i < SPRITES / GROUPS; i++) {
      const node = new Node('sprite');
      node.addComponent(Sprite).picture = engine.assets.drawing(`tile ${i % 8}`, tile(i % 8));
      node.position = { x: (i * 37) % 640, y: (group * 113 + i * 11) % 1136 };
      parent.addChild(node);
      if (i < MOVING / GROUPS) moving.push(node);
    }
  }
  const draw = () => {
    engine.frame(1 / 60);
    renderer.draw();
  };
  // The first drawing requests the pictures' pixels, the second one has them.
  draw();
  await engine.pending.settle();
  draw();
  return {
    canvas,
    move(frame) {
      moving.forEach((node, i) => {
        const { x, y, angle } = stepOf(frame, i);
        node.x = x;
        node.y = y;
        node.angle = angle;
      });
    },
    draw,
  };
}
