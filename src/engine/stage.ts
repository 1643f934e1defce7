import 'pixi.js/unsafe-eval';
import 'pixi.js/filters';
import 'pixi.js/graphics';
import 'pixi.js/sprite-nine-slice';
import './adapter';
import { Container, WebGLRenderer } from 'pixi.js';
import { frame } from './frame';
import type { Point } from './geometry';
import { guarded } from './guard';
import { type Canvas, host, type PointerKind } from './host';
import { Input } from './input';
import { Node } from './node';
// They teach the renderer to draw figures, texts and pictures, which it learns only before its start.
import './skeleton/SkeletonView';
import './text/painter';
import './textures';

export type ScaleMode = 'fixedWidth' | 'fixedHeight';

export interface StageOptions {
  width: number;
  height: number;
  scaleMode: ScaleMode;
  /** Keeps the drawing buffer between frames; some iOS versions flicker without. */
  preserveDrawingBuffer?: boolean;
  webgl2?: boolean;
  /** On phones the picture stands upright along the device, also where the page lies on its side. */
  portrait?: boolean;
  canvas?: Canvas;
}

/**
 * The root of the display tree. It fills the screen: one side has the design's length, the other follows the
 * screen's proportions.
 */
class Stage extends Node {
  readonly input = new Input(this, () => frame.now);
  /** In pixels, as the picture stands. */
  screenWidth = 720;
  screenHeight = 1280;
  /** The picture lies on its side in the page, its upper edge to the left. */
  isTurned = false;
  renderer: WebGLRenderer | undefined;

  private readonly root = new Container();
  private design = { width: 720, height: 1280 };
  private mode: ScaleMode = 'fixedWidth';
  private staysUpright = false;
  private plainGround = 0;

  constructor() {
    super();
    this.name = 'stage';
    this.mouseEnabled = true;
    this.becomeStage();
    this.root.addChild(this.view);
    this.fit();
  }

  /** Opens the picture and the pointer. Drawing begins as soon as the graphics card is ready; nobody waits for it. */
  open({ width, height, scaleMode, preserveDrawingBuffer = false, webgl2 = true, portrait, canvas }: StageOptions) {
    this.design = { width, height };
    this.mode = scaleMode;
    this.staysUpright = portrait === true && host.system !== 0;
    const surface = canvas ?? host.mainCanvas();
    host.onResize(() => this.resize());
    // Handled at once: phones open their keyboard only from within the player's touch.
    host.onPointer(surface, (kind, x, y) => guarded(() => this.point(kind, x, y)));
    frame.on('draw', () => this.draw());
    this.resize();
    const renderer = new WebGLRenderer();
    renderer
      .init({
        canvas: surface as HTMLCanvasElement,
        width: host.screenWidth,
        height: host.screenHeight,
        backgroundColor: this.plainGround,
        preserveDrawingBuffer,
        preferWebGLVersion: webgl2 ? 2 : 1,
        skipExtensionImports: true,
        gcActive: false,
      })
      .then(() => {
        // A graphics card that was lost, as by a phone in the background, comes back with nothing bound.
        renderer.runners.contextChange.add({ contextChange: () => renderer.resetState() });
        this.renderer = renderer;
        renderer.resize(host.screenWidth, host.screenHeight);
        this.emit('renderer');
      })
      .catch((fault: unknown) => console.error('The picture could not be opened.', fault));
    host.everyFrame((stamp) => frame.display(stamp));
  }

  /** The colour that is seen where nothing is drawn. */
  get ground() {
    return this.plainGround;
  }
  set ground(color: number) {
    this.plainGround = color;
    if (this.renderer) this.renderer.background.color = color;
  }

  /** How many pixels of the screen one unit of the design takes. */
  get pixelScale() {
    return this.mode === 'fixedWidth' ? this.screenWidth / this.design.width : this.screenHeight / this.design.height;
  }

  /** Changing it, also from a resize listener, gives the new size at once. */
  get scaleMode() {
    return this.mode;
  }
  set scaleMode(mode: ScaleMode) {
    if (mode === this.mode) return;
    this.mode = mode;
    this.fit();
  }

  /** Takes the screen's present size. Listeners for "screen" hear of it in the order in which they came. */
  resize(width = host.screenWidth, height = host.screenHeight) {
    this.isTurned = this.staysUpright && width > height && !host.isNarrow;
    this.screenWidth = this.isTurned ? height : width;
    this.screenHeight = this.isTurned ? width : height;
    this.renderer?.resize(width, height);
    this.fit();
    this.emit('screen');
  }

  /** Where a point of the stage lies in the page, in pixels. */
  toScreen({ x, y }: Point): Point {
    const scale = this.pixelScale;
    return this.isTurned ? { x: y * scale, y: this.screenWidth - x * scale } : { x: x * scale, y: y * scale };
  }

  /** Not while the graphics card is lost, as by a phone in the background. */
  draw() {
    if (this.renderer?.context.isLost === false) this.renderer.render(this.root);
  }

  private fit() {
    const scale = this.pixelScale;
    this.root.scale.set(scale);
    this.root.angle = this.isTurned ? -90 : 0;
    this.root.y = this.isTurned ? this.screenWidth : 0;
    this.setSize(this.screenWidth / scale, this.screenHeight / scale);
  }

  private point(kind: PointerKind, screenX: number, screenY: number) {
    // Nobody presses what he can't see: the browser may have no picture for him, or have lost it.
    if (kind === 'down' && this.renderer?.context.isLost !== false) return;
    const scale = this.pixelScale;
    const x = (this.isTurned ? this.screenWidth - screenY : screenX) / scale;
    const y = (this.isTurned ? screenX : screenY) / scale;
    if (kind === 'down') this.input.down(x, y);
    else if (kind === 'move') this.input.move(x, y);
    else if (kind === 'up') this.input.up(x, y);
    else if (kind === 'finger') this.input.finger(x, y);
    else this.input.leave();
  }
}

export const stage = new Stage();
