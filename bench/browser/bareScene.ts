import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { GROUPS, MOVING, PIXELS, type Scene, SPRITES, stepOf, tile } from './scene';

async function textureOf(index: number): Promise<Texture> {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(tile(index).svg)}`;
  await image.decode();
  return Texture.from(await createImageBitmap(image));
}

/** The same scene in bare PixiJS. */
export async function bareScene(): Promise<Scene> {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({ width: 640 * PIXELS, height: 1136 * PIXELS, antialias: true, manageImports: false });
  document.body.append(renderer.canvas);
  const textures = await Promise.all([0, 1, 2, 3, 4, 5, 6, 7].map(textureOf));
  const stage = new Container({ scale: PIXELS });
  const moving: Sprite[] = [];
  for (let group = 0; group < GROUPS; group++) {
    const parent = stage.addChild(new Container());
    for (let i = 0; i < SPRITES / GROUPS; i++) {
      const sprite = new Sprite({ texture: textures[i % 8], anchor: 0.5 });
      sprite.position.set((i * 37) % 640, (group * 113 + i * 11) % 1136);
      parent.addChild(sprite);
      if (i < MOVING / GROUPS) moving.push(sprite);
    }
  }
  return {
    canvas: renderer.canvas,
    move(frame) {
      moving.forEach((sprite, i) => {
        const { x, y, angle } = stepOf(frame, i);
        sprite.x = x;
        sprite.y = y;
        sprite.angle = angle;
      });
    },
    draw: () => renderer.render(stage),
  };
}
