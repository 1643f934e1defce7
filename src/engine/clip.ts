import {
  type Bounds,
  type Container,
  type Effect,
  ExtensionType,
  extensions,
  type InstructionSet,
  Matrix,
  Point,
  type PointData,
  type WebGLRenderer,
} from 'pixi.js';
import type { Rect } from './geometry';
import { aroundSurfaceChange, surfaceMatrix } from './pixi';

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

const point = new Point();
const toTarget = new Matrix();

/** The upright box round a rectangle that a matrix moves and scales. */
function boxOf(rect: Rect, matrix: Matrix): Box {
  const box = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  // A rectangle that shrinks past nothing does not come out on the other side.
  const [right, bottom] = [Math.max(rect.x, rect.right), Math.max(rect.y, rect.bottom)];
  for (const x of [rect.x, right]) {
    for (const y of [rect.y, bottom]) {
      matrix.apply({ x, y }, point);
      box.left = Math.min(box.left, point.x);
      box.top = Math.min(box.top, point.y);
      box.right = Math.max(box.right, point.x);
      box.bottom = Math.max(box.bottom, point.y);
    }
  }
  return box;
}

function overlap(a: Box, b: Box): Box {
  return {
    left: Math.max(a.left, b.left),
    top: Math.max(a.top, b.top),
    right: Math.min(a.right, b.right),
    bottom: Math.min(a.bottom, b.bottom),
  };
}

/**
 * Cuts a container to a rectangle of its own coordinates with the graphics card's scissor: Pixi cuts with its
 * stencil, which costs two more draw calls a list. On a rotated node the upright box round the rectangle counts.
 */
export class RectClip implements Effect {
  readonly pipe = 'rectClip';
  priority = 0;

  constructor(
    readonly container: Container,
    readonly rect: Rect,
  ) {}

  addBounds(bounds: Bounds) {
    this.cut(bounds, this.container.worldTransform);
  }

  addLocalBounds(bounds: Bounds, root: Container) {
    const matrix = new Matrix();
    for (let step: Container | null = this.container; step && step !== root; step = step.parent) {
      step.updateLocalTransform();
      matrix.prepend(step.localTransform);
    }
    this.cut(bounds, matrix);
  }

  containsPoint(global: PointData) {
    this.container.worldTransform.applyInverse(global, point);
    return this.rect.contains(point.x, point.y);
  }

  destroy() {}

  private cut(bounds: Bounds, matrix: Matrix) {
    const box = boxOf(this.rect, matrix);
    bounds.minX = Math.max(bounds.minX, box.left);
    bounds.minY = Math.max(bounds.minY, box.top);
    bounds.maxX = Math.min(bounds.maxX, box.right);
    bounds.maxY = Math.min(bounds.maxY, box.bottom);
  }
}

interface ClipInstruction {
  renderPipeId: 'rectClip';
  /** None ends the innermost clip. */
  clip: RectClip | undefined;
  canBundle: boolean;
}

/** Keeps the stack of open clips of every render target and sets the scissor to the innermost. */
class RectClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'rectClip' } as const;

  private readonly stack: { surface: unknown; box: Box }[] = [];
  private watching = false;

  constructor(private readonly renderer: WebGLRenderer) {}

  push(clip: RectClip, _container: Container, instructions: InstructionSet) {
    this.add(clip, instructions);
  }

  pop(_clip: RectClip, _container: Container, instructions: InstructionSet) {
    this.add(undefined, instructions);
  }

  execute(instruction: ClipInstruction) {
    this.watchTargets();
    if (instruction.clip) this.open(instruction.clip);
    else this.stack.pop();
    this.apply();
  }

  destroy() {}

  private add(clip: RectClip | undefined, instructions: InstructionSet) {
    this.renderer.renderPipes.batch.break(instructions);
    const instruction: ClipInstruction = { renderPipeId: 'rectClip', clip, canBundle: false };
    instructions.add(instruction);
  }

  private open(clip: RectClip) {
    surfaceMatrix(this.renderer, toTarget).append(clip.container.groupTransform);
    const surface = this.renderer.renderTarget.renderTarget;
    const outer = this.stack[this.stack.length - 1];
    const box = boxOf(clip.rect, toTarget);
    this.stack.push({ surface, box: outer?.surface === surface ? overlap(box, outer.box) : box });
  }

  /** The scissor must be off where a filter clears a surface of its own. */
  private watchTargets() {
    if (this.watching) return;
    this.watching = true;
    const { gl } = this.renderer;
    aroundSurfaceChange(
      this.renderer,
      () => gl.disable(gl.SCISSOR_TEST),
      () => this.apply(),
    );
  }

  private apply() {
    const { gl, renderTarget: targets } = this.renderer;
    const open = this.stack[this.stack.length - 1];
    if (!open || open.surface !== targets.renderTarget) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    const { resolution, isRoot, pixelHeight } = targets.renderTarget;
    const left = Math.round(open.box.left * resolution);
    const top = Math.round(open.box.top * resolution);
    const right = Math.round(open.box.right * resolution);
    const bottom = Math.round(open.box.bottom * resolution);
    const y = isRoot ? pixelHeight - bottom : targets.viewport.y + top;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(targets.viewport.x + left, y, Math.max(0, right - left), Math.max(0, bottom - top));
  }
}

extensions.add(RectClipPipe);
