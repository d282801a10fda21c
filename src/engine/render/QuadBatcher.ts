import {
  type BatchableElement,
  type BatchableMeshElement,
  Batcher,
  type BatcherOptions,
  BatchGeometry,
  colorBitGl,
  compileHighShaderGlProgram,
  ExtensionType,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type IndexBufferArray,
  roundPixelsBitGl,
  Shader,
  type Texture,
} from 'pixi.js';
import type { NodeView } from './NodeView';

export interface QuadData {
  readonly texture: Texture;
  /** x and y of four corners a quad, and their place in the texture. */
  readonly positions: ArrayLike<number>;
  readonly uvs: ArrayLike<number>;
  /** One a quad, as the graphics processor reads them: 0xAABBGGRR. */
  readonly colors: ArrayLike<number>;
  /** Moves the corners to whole pixels, so that characters stay sharp. */
  readonly isSharp?: boolean;
  readonly isGrey?: boolean;
  /** Adds its light to what lies below instead of covering it. */
  readonly isGlowing?: boolean;
}

const SHARP = 1;
const GREY = 2;
const GLOW = 4;

/** Quads of one texture, as a node shows them. */
export class QuadElement implements BatchableElement {
  readonly batcherName = 'quads';
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: BatchableElement['_batcher'];
  _batch!: BatchableElement['_batch'];

  constructor(
    readonly view: NodeView,
    public data: QuadData,
  ) {}

  get texture(): Texture {
    return this.data.texture;
  }

  get blendMode() {
    return this.view.groupBlendMode;
  }

  get attributeSize(): number {
    return this.data.colors.length * 4;
  }

  get indexSize(): number {
    return this.data.colors.length * 6;
  }
}

/** Reads the flags above. PixiJS itself rounds only where the sharp one stands alone. */
const flagsBit = {
  name: 'flags-bit',
  vertex: {
    header: 'out vec2 vGreyAndGlow;',
    main: `
      float glow = step(${GLOW - 0.5}, aTextureIdAndRound.x);
      float grey = step(${GREY - 0.5}, aTextureIdAndRound.x - glow * ${GLOW}.);
      vGreyAndGlow = vec2(grey, glow);`,
    end: `if (aTextureIdAndRound.x == ${SHARP + GREY}.) gl_Position.xy = roundPixels(gl_Position.xy, uResolution);`,
  },
  fragment: {
    header: 'in vec2 vGreyAndGlow;',
    end: `
      finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(0.3, 0.59, 0.11))), vGreyAndGlow.x);
      finalColor.a *= 1. - vGreyAndGlow.y;`,
  },
};

/** Draws quads of many nodes and textures in one go. Each has its own colour, and may be drawn in grey. */
export class QuadBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'quads' } as const;
  readonly name = 'quads';
  readonly geometry = new BatchGeometry();
  readonly shader: Shader;
  protected readonly vertexSize = 6;

  constructor(options: BatcherOptions) {
    super(options);
    const { maxTextures } = options;
    this.shader = new Shader({
      glProgram: compileHighShaderGlProgram({
        name: 'quads',
        bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, flagsBit],
      }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
    });
  }

  override packAttributes(
    element: BatchableMeshElement,
    floats: Float32Array,
    integers: Uint32Array,
    start: number,
    textureId: number,
  ): void {
    const { view, data } = element as unknown as QuadElement;
    const { a, b, c, d, tx, ty } = view.groupTransform;
    const { positions, uvs, colors } = data;
    const look = (data.isSharp ? SHARP : 0) | (data.isGrey || view.isGrey ? GREY : 0) | (data.isGlowing ? GLOW : 0);
    const flags = (textureId << 16) | look;
    const alpha = Math.min(Math.max(view.groupAlpha, 0), 1);
    let index = start;
    for (let quad = 0; quad < colors.length; quad++) {
      const color = colors[quad];
      const faded = alpha === 1 ? color : (color & 0xffffff) | (Math.round((color >>> 24) * alpha) << 24);
      for (let i = quad * 8; i < quad * 8 + 8; i += 2) {
        const x = positions[i];
        const y = positions[i + 1];
        floats[index++] = a * x + c * y + tx;
        floats[index++] = b * x + d * y + ty;
        floats[index++] = uvs[i];
        floats[index++] = uvs[i + 1];
        integers[index++] = faded;
        integers[index++] = flags;
      }
    }
  }

  override packIndex(element: BatchableMeshElement, indices: IndexBufferArray, start: number, offset: number): void {
    for (let i = 0; i < element.indexSize / 6; i++) this.packQuadIndex(indices, start + i * 6, offset + i * 4);
  }

  override packQuadAttributes(): void {
    throw new Error('Quads are packed by packAttributes');
  }
}
