import { engine, type Picture } from '#engine';

/** A stretchable picture with finer edges: in a small thing the usual ones would leave no room between them. */
export const smallPicture = (path: string): Picture => engine.assets.picture(path).scaled(0.7);
