/** The only place that imports pixi. What it offers is drawn in one batch by `picture-view.ts`. */
import 'pixi.js/unsafe-eval'; // app shells forbid code made from text

export {
  CanvasSource,
  Container,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  ExternalSource,
  extensions,
  GlTextureSystem,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  glUploadImageResource,
  groupD8,
  type InstructionSet,
  Rectangle,
  type Renderer,
  roundPixelsBitGl,
  Shader,
  Texture,
  TextureSource,
  Ticker,
  ViewContainer,
  WebGLRenderer,
} from 'pixi.js';
