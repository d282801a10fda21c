import { type GlProgram, generateProgram, type WebGLRenderer } from 'pixi.js';

/** Milliseconds after which a browser that cannot tell counts as done. The first picture comes later anyway. */
const ASSUMED_COMPILE_MS = 100;

/** PixiJS numbers attributes in the order of their names, and links a second time for that. Here it is done at once. */
const ATTRIBUTES = ['aColor', 'aPosition', 'aTextureIdAndRound', 'aUV'];

/** Calls with which PixiJS makes a program. They are skipped for one that is there already. */
const STEPS = [
  'createShader',
  'shaderSource',
  'compileShader',
  'attachShader',
  'linkProgram',
  'deleteShader',
  'bindAttribLocation',
];

/**
 * A shader program that the browser compiles while the page goes on loading. PixiJS would begin with it at the first
 * drawing, and wait.
 */
export class ComingProgram {
  private readonly parallel: KHR_parallel_shader_compile | null;
  private readonly begin = performance.now();
  private program: WebGLProgram | undefined;

  constructor(
    private readonly pixi: WebGLRenderer,
    private readonly source: GlProgram,
  ) {
    const { gl } = pixi;
    this.parallel = gl.getExtension('KHR_parallel_shader_compile');
    if (this.known[source._key]) return;
    this.program = gl.createProgram();
    for (const [type, text] of [
      [gl.VERTEX_SHADER, source.vertex!],
      [gl.FRAGMENT_SHADER, source.fragment!],
    ] as const) {
      const shader = gl.createShader(type)!;
      gl.shaderSource(shader, text);
      gl.compileShader(shader);
      gl.attachShader(this.program, shader);
      gl.deleteShader(shader);
    }
    for (const [place, name] of ATTRIBUTES.entries()) gl.bindAttribLocation(this.program, place, name);
    gl.linkProgram(this.program);
    gl.flush();
  }

  /** Whether something can be drawn now. With `hasTime` it does not wait for the compiler: a later frame asks again. */
  isThere(hasTime: boolean): boolean {
    const { program, known, source } = this;
    if (!program) return true;
    if (hasTime && this.isCompiling(program)) return false;
    const { gl } = this.pixi;
    this.program = undefined;
    // One that failed is made again by PixiJS, which tells why.
    if (!known[source._key] && gl.getProgramParameter(program, gl.LINK_STATUS))
      known[source._key] = this.dataOf(program);
    else gl.deleteProgram(program);
    return true;
  }

  private isCompiling(program: WebGLProgram): boolean {
    const { parallel, pixi } = this;
    if (!parallel) return performance.now() < this.begin + ASSUMED_COMPILE_MS;
    return !pixi.gl.getProgramParameter(program, parallel.COMPLETION_STATUS_KHR);
  }

  /** The programs that PixiJS has. */
  private get known() {
    return this.pixi.shader['_programDataHash'];
  }

  private dataOf(program: WebGLProgram) {
    const done = new Proxy(this.pixi.gl, {
      get(target, name: keyof WebGL2RenderingContext) {
        if (name === 'createProgram') return () => program;
        if (STEPS.includes(name)) return () => null;
        const value = target[name];
        return typeof value === 'function' ? value.bind(target) : value;
      },
    });
    return generateProgram(done, this.source);
  }
}
