/** What one frame asks of the GPU. */
export interface Drawing {
  /** How often the whole screen could have been filled with the pixels that were drawn. */
  readonly screens: number;
  readonly calls: number;
}

const { prototype } = WebGL2RenderingContext;
const { shaderSource } = prototype;

/**
 * Runs `work` with shaders that can count: while `isCounting` is set, each gives one step of red for every pixel,
 * whatever it draws.
 */
export async function withCountingShaders<T>(work: () => Promise<T>): Promise<T> {
  prototype.shaderSource = function (shader, source) {
    const counting =
      this.getShaderParameter(shader, this.SHADER_TYPE) === this.FRAGMENT_SHADER && source.includes('finalColor')
        ? `${source.replace(/void\s+main\s*\(\s*(void)?\s*\)/, 'void paint()')}
        uniform float isCounting;
        void main() { paint(); finalColor = mix(finalColor, vec4(1. / 255., 0., 0., 1.), isCounting); }`
        : source;
    shaderSource.call(this, shader, counting);
  };
  try {
    return await work();
  } finally {
    prototype.shaderSource = shaderSource;
  }
}

/** Draws a frame whose pixels add up where they lie over each other, and counts them. */
export function countDrawing(gl: WebGL2RenderingContext, draw: () => void): Drawing {
  const area = gl.drawingBufferWidth * gl.drawingBufferHeight;
  let calls = 0;
  let pixels = 0;
  let isDrawn = false;
  const { drawElements, drawArrays, bindFramebuffer, blendFunc, colorMask } = prototype;
  const add = () => blendFunc.call(gl, gl.ONE, gl.ONE);
  const programs = new Set<WebGLProgram>();
  const count = () => {
    const program = gl.getParameter(gl.CURRENT_PROGRAM);
    gl.uniform1f(gl.getUniformLocation(program, 'isCounting'), 1);
    programs.add(program);
    add();
    calls++;
    isDrawn = true;
  };
  /** Adds up what was drawn on the current surface. Called before the next one is drawn on. */
  const read = () => {
    if (!isDrawn) return;
    isDrawn = false;
    const [x, y, width, height] = gl.getParameter(gl.VIEWPORT);
    const bytes = new Uint8Array(width * height * 4);
    gl.readPixels(x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, bytes);
    for (let i = 0; i < bytes.length; i += 4) pixels += bytes[i];
  };
  const own = {
    blendFunc: add,
    blendFuncSeparate: add,
    // The shapes of masks are filled, too.
    colorMask: () => colorMask.call(gl, true, true, true, true),
    drawElements(...parameters: Parameters<typeof drawElements>) {
      count();
      drawElements.apply(gl, parameters);
    },
    drawArrays(...parameters: Parameters<typeof drawArrays>) {
      count();
      drawArrays.apply(gl, parameters);
    },
    bindFramebuffer(...parameters: Parameters<typeof bindFramebuffer>) {
      read();
      bindFramebuffer.apply(gl, parameters);
    },
  };
  Object.assign(gl, own);
  try {
    draw();
    read();
  } finally {
    const current = gl.getParameter(gl.CURRENT_PROGRAM);
    for (const program of programs) {
      gl.useProgram(program);
      gl.uniform1f(gl.getUniformLocation(program, 'isCounting'), 0);
    }
    gl.useProgram(current);
    // PixiJS assumes that this blending is still set.
    blendFunc.call(gl, gl.ONE, gl.ONE_MINUS_SRC_ALPHA);
    for (const name of Object.keys(own)) delete (gl as unknown as Record<string, unknown>)[name];
  }
  return { screens: pixels / area, calls };
}
