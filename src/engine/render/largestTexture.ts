import type { WebGLRenderer } from 'pixi.js';

/** The pixels of the longest edge that is allowed. Browsers that protect their users name few. */
export const largestTexture = ({ gl }: WebGLRenderer): number => gl.getParameter(gl.MAX_TEXTURE_SIZE);
