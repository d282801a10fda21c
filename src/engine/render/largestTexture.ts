import type { WebGLRenderer } from 'pixi.js';

/** Maximum pixels of a texture's edge. Browsers that protect their users from being recognised allow few. */
export const largestTexture = ({ gl }: WebGLRenderer): number => gl.getParameter(gl.MAX_TEXTURE_SIZE);
