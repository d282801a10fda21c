import { engine, Picture } from '#engine';

const SCALE = 0.7;
const made = new WeakMap<Picture, Picture>();

/** A stretchable picture with finer edges: in a small thing the usual ones would leave no room between them. */
export function smallPicture(path: string): Picture {
  const usual = engine.assets.picture(path);
  const known = made.get(usual);
  if (known) return known;
  const { width, height, source, border } = usual;
  const edges = border && {
    left: border.left * SCALE,
    right: border.right * SCALE,
    top: border.top * SCALE,
    bottom: border.bottom * SCALE,
  };
  const small = new Picture(`${path} (small)`, width * SCALE, height * SCALE, source, edges);
  made.set(usual, small);
  return small;
}
