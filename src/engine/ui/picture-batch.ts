/** How the renderer puts the triangles of all `PictureView`s into one batch. */
import type { PictureView } from './picture-view';
import {
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  extensions,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type InstructionSet,
  type Renderer,
  roundPixelsBitGl,
  Shader,
  Texture,
  type TextureSource,
} from './pixi';

/** What the batch reads of a view. It exists from the first drawing on. */
export class PictureElement {
  readonly batcherName = 'picture';
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  texture = Texture.EMPTY;
  uvs = new Float32Array(0);
  attributeSize = 0;
  indexSize = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher = null as never;
  _batch = null as never;

  constructor(private readonly view: PictureView) {}

  get transform() {
    return this.view.groupTransform;
  }

  get blendMode() {
    return this.view.groupBlendMode;
  }

  get color() {
    return ((this.view.groupColorAlpha & 0xff000000) | this.view.color) >>> 0;
  }

  /** The batch has a spare number for each point; the shader takes 2 for "without colours". */
  get roundPixels() {
    return (this.view.gray ? 2 : 0) as 0;
  }

  get positions() {
    return this.view.positions;
  }

  get indices() {
    return this.view.indices as number[];
  }

  get hasNewSize(): boolean {
    return (
      this.attributeSize !== this.view.positions.length / 2 || this.indexSize !== this.view.indices.length
    );
  }

  /** Takes over the view's shape and finds its place in the sheet that holds the picture. */
  update(): void {
    const { texture, parts, positions, indices } = this.view;
    this.texture = texture;
    this.attributeSize = positions.length / 2;
    this.indexSize = indices.length;
    if (this.uvs.length !== parts.length) this.uvs = new Float32Array(parts.length);
    const { x0, y0, x1, y1, x3, y3 } = texture.uvs;
    for (let i = 0; i < parts.length; i += 2) {
      const across = parts[i]!;
      const down = parts[i + 1]!;
      this.uvs[i] = x0 + across * (x1 - x0) + down * (x3 - x0);
      this.uvs[i + 1] = y0 + across * (y1 - y0) + down * (y3 - y0);
    }
  }
}

class PicturePipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'picture' };

  constructor(private readonly renderer: Renderer) {}

  addRenderable(view: PictureView, instructions: InstructionSet): void {
    view.element ??= new PictureElement(view);
    view.element.update();
    if (view.indices.length) this.renderer.renderPipes.batch.addToBatch(view.element, instructions);
  }

  updateRenderable(view: PictureView): void {
    const element = view.element!;
    element.update();
    if (element.indexSize) (element._batcher as PictureBatcher).updateElement(element);
  }

  /** True when the batches must be put together anew. */
  validateRenderable(view: PictureView): boolean {
    const element = view.element;
    if (!element || element.hasNewSize) return true;
    if (!element.indexSize) return false;
    return !(element._batcher as PictureBatcher).checkAndUpdateTexture(element, view.texture);
  }

  destroy(): void {}
}

/** Where the point's flag is 2, shows a picture's brightness only. A tint gives it another colour, not less light. */
const grayBit = {
  name: 'gray-bit',
  vertex: { header: 'out float vGray;', main: 'vGray = step(1.5, aTextureIdAndRound.x);' },
  fragment: {
    header: 'in float vGray;',
    end: `
      vec3 weights = vec3(0.299, 0.587, 0.114);
      vec3 tint = vColor.rgb * vColor.a / max(dot(vColor.rgb, weights), 0.001);
      finalColor.rgb = mix(finalColor.rgb, dot(outColor.rgb, weights) * tint, vGray);`,
  },
};

class PictureShader extends Shader {
  constructor(readonly maxTextures: number) {
    super({
      glProgram: compileHighShaderGlProgram({
        name: 'picture',
        bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, grayBit],
      }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
    });
  }
}

let sharedShader: PictureShader | undefined;
const batchers: PictureBatcher[] = [];

class PictureBatcher extends DefaultBatcher {
  static override readonly extension = { type: [ExtensionType.Batcher], name: 'picture' } as never;
  override name = 'picture' as 'default';

  constructor(options: ConstructorParameters<typeof DefaultBatcher>[0]) {
    super(options);
    sharedShader ??= new PictureShader(options.maxTextures!);
    this.shader = sharedShader;
    batchers.push(this);
  }

  holds({ uid }: TextureSource): boolean {
    for (let i = 0; i < this.batchIndex; i++) {
      const place = this.batches[i]!.textures.ids[uid];
      if (place !== undefined && place !== null) return true;
    }
    return false;
  }
}

/** Whether the last drawing has a picture in its batches, be it that no view shows it any more. */
export function isInBatch(picture: TextureSource): boolean {
  return batchers.some((batcher) => batcher.holds(picture));
}

extensions.add(PicturePipe, PictureBatcher);
