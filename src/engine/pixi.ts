import {
  AlphaMask,
  type Batcher,
  BatchTextureArray,
  type Container,
  colorBitGl,
  type DefaultBatchableMeshElement,
  ExtensionType,
  extensions,
  GlLimitsSystem,
  type GlTexture,
  type Batch as GpuBatch,
  glUploadImageResource,
  type Mask,
  type Matrix,
  type Texture,
  TextureSource,
  ViewContainer,
  type WebGLRenderer,
} from 'pixi.js';

/**
 * All places where the engine relies on what Pixi keeps to itself. They hold for the version that package.json pins:
 * with another one, look here first.
 */

// Pictures whose pixels come and go

const UPLOADER = 'passing';

/** A texture's content that comes and goes. Pixi itself knows only contents that stay as long as their texture. */
export abstract class PassingSource extends TextureSource {
  constructor(path: string, width: number, height: number) {
    super({ width, height, label: path });
    this.uploadMethodId = UPLOADER;
  }

  /** The renderer has bound it: it is drawn, or goes to the graphics card. */
  abstract onBound(): void;
  /** How much of its content the graphics card has got, in rows, while that goes there in pieces. */
  rows = 0;

  /** Large contents would hold up a frame: they are for somebody who comes back until all of it is there. */
  abstract readonly isPatient: boolean;
  /** The graphics card has its own copy of the content now. */
  abstract onCopied(): void;
  /** It is to be drawn and has no content; until there is one, its place stays clear. */
  abstract onMissed(): void;

  /** The graphics card holds a place for it, if only a clear one. */
  get isOnCard() {
    return Object.values(this._gpuData).some(Boolean);
  }
}

/** The renderer writes the time into this field of every source that it binds; nothing else says that one is drawn. */
Object.defineProperty(PassingSource.prototype, '_gcLastUsed', {
  get: () => 0,
  set(this: PassingSource) {
    this.onBound();
  },
});

/** In pixels, what goes to the graphics card at once. */
const PIECE = 2 ** 17;

/** The next rows of a picture; true for the last ones. */
function uploadRows(source: PassingSource, place: GlTexture, gl: WebGL2RenderingContext) {
  const { pixelWidth: width, pixelHeight: height, resource } = source;
  const { target, internalFormat, format, type } = place;
  if (place.width !== width || place.height !== height) {
    gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
    Object.assign(place, { width, height });
    source.rows = 0;
  }
  const count = Math.min(Math.ceil(PIECE / width), height - source.rows);
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, source.rows);
  gl.texSubImage2D(target, 0, 0, source.rows, width, count, format, type, resource as ImageBitmap);
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  source.rows = (source.rows + count) % height;
  return source.rows === 0;
}

function upload(source: PassingSource, place: GlTexture, gl: WebGL2RenderingContext, version: number) {
  if (source.resource) {
    const isWhole = version !== 2 || !source.isPatient;
    if (isWhole) glUploadImageResource.upload(source, place, gl, version);
    if (isWhole || uploadRows(source, place, gl)) source.onCopied();
    return;
  }
  gl.texImage2D(place.target, 0, place.internalFormat, 1, 1, 0, place.format, place.type, new Uint8Array(4));
  Object.assign(place, { width: 1, height: 1 });
  source.onMissed();
}

extensions.add({ type: ExtensionType.TextureUploaderWebGL, name: UPLOADER, ref: { id: UPLOADER, upload } });

/** Pixi blanks the number of a texture, but keeps its place: with each page of painted text the batches would grow. */
BatchTextureArray.prototype.clear = function () {
  for (let index = 0; index < this.count; index++) {
    delete this.ids[this.textures[index].uid];
    this.textures[index] = null as never;
  }
  this.count = 0;
};

/**
 * Pictures that one draw call may use. Each costs a branch for every pixel and time before the first picture shows, as the
 * shader has to be compiled.
 */
const TEXTURES_PER_CALL = 8;

/** A graphics card says what it can whenever it comes back, as after a phone's background: a shader is made only once. */
const { contextChange } = GlLimitsSystem.prototype;
GlLimitsSystem.prototype.contextChange = function () {
  contextChange.call(this);
  this.maxBatchableTextures = Math.min(TEXTURES_PER_CALL, this.maxBatchableTextures);
};

// Light that shares the draw calls of pictures

/** Beside 0 and 1, which say whether a corner is moved to a whole pixel. */
const LIGHT = 2;

/**
 * Colours are multiplied by their opacity before they are drawn. One that then counts as clear covers nothing of what
 * lies beneath: its light is added. So additive parts need no blending of their own, which would end the draw call.
 */
colorBitGl.vertex.main = `
  float cover = aTextureIdAndRound.x == ${LIGHT}. ? 0. : aColor.a;
  vColor *= vec4(aColor.rgb * aColor.a, cover);
`;

/** Filters and soft masks draw into a picture of their own, whose opacity counts later. */
function isDrawnApart(view: Container) {
  for (let step: Container | null = view; step; step = step.parent) {
    if (step.effects?.some(({ pipe }) => pipe === 'filter' || pipe === 'alphaMask')) return true;
  }
  return false;
}

/** Triangles in Pixi's own batches, so that they share their draw calls with pictures. */
export abstract class BatchPart {
  readonly batcherName = 'default';
  readonly packAsQuad = false;
  readonly topology = 'triangle-list';
  roundPixels = 0 as 0 | 1;
  blendMode: DefaultBatchableMeshElement['blendMode'] = 'normal';
  _batcher = null as unknown as Batcher;
  _batch = null as unknown as GpuBatch;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;

  /** To be called before it joins a batch. */
  protected blend(view: ViewContainer, own: DefaultBatchableMeshElement['blendMode']) {
    const outer = view.groupBlendMode;
    const isLight = own === 'add' && outer === 'normal' && !isDrawnApart(view);
    this.roundPixels = (isLight ? LIGHT : 0) as 0 | 1;
    this.blendMode = own === 'normal' || isLight ? outer : own;
  }

  /** Its corners or colours have changed. */
  update(this: DefaultBatchableMeshElement) {
    this._batcher.updateElement(this);
  }
}

/** A picture made of triangles. */
export abstract class MeshView extends ViewContainer {
  readonly batched = true;
  abstract readonly mesh: { readonly positions: Float32Array; readonly vertexCount: number };
  abstract readonly sources: Iterable<TextureSource>;

  constructor() {
    super({});
  }

  protected override updateBounds() {
    this._bounds.clear();
    this._bounds.addVertexData(this.mesh.positions, 0, this.mesh.vertexCount * 2);
  }
}

// Masks and clips

interface MaskShape {
  shape: Container;
  /** Pictures cover as much as they are opaque; Pixi itself would take them for full rectangles. */
  isPicture: boolean;
}

/** Covers all of a container but what lies under the shape. A former shape can be shown again like any other. */
export function setMask(container: Container, mask: MaskShape | null) {
  const former = container.mask as Container | null | undefined;
  const effect = mask?.isPicture ? (new AlphaMask({ mask: mask.shape }) as unknown as Mask) : mask?.shape;
  container.setMask({ channel: 'alpha' });
  container.mask = effect ?? null;
  if (former) Object.assign(former, { renderable: true, includeInBuild: true });
}

/** What leads from a scene to the surface that is being drawn on, without the part that its own place adds. */
export function surfaceMatrix(renderer: WebGLRenderer, matrix: Matrix) {
  const { worldTransformMatrix, offset } = renderer.globalUniforms.globalUniformData;
  matrix.copyFrom(worldTransformMatrix);
  matrix.tx -= offset.x;
  matrix.ty -= offset.y;
  return matrix;
}

/** A filter binds and clears a surface of its own in the middle of whatever is being drawn. */
export function aroundSurfaceChange(renderer: WebGLRenderer, before: () => void, after: () => void) {
  const { adaptor } = renderer.renderTarget;
  const start = adaptor.startRenderPass;
  adaptor.startRenderPass = (...args) => {
    before();
    start.apply(adaptor, args);
    after();
  };
}

// What is shown

/** The contents of all pictures in a container, whether they are seen or not. */
export function sourcesIn(container: Container, found = new Set<TextureSource>()) {
  const { texture } = container as { texture?: Texture };
  if (texture) found.add(texture.source);
  if (container instanceof MeshView) for (const source of container.sources) found.add(source);
  for (const child of container.children) sourcesIn(child, found);
  return found;
}
