import type { Skeleton } from '@esotericsoftware/spine-core';
import {
  type DefaultBatchableMeshElement,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  type RenderPipe,
} from 'pixi.js';
import { BatchPart, MeshView } from '../pixi';
import { type Batch, SkeletonMesh } from './SkeletonMesh';

const WHITE = 0xffffffff;

/** A batch of a figure as Pixi's own batcher takes it, so that figures and pictures share their draw calls. */
class Element extends BatchPart implements DefaultBatchableMeshElement {
  constructor(
    private readonly view: SkeletonView,
    private readonly part: Batch,
  ) {
    super();
  }

  get texture() {
    return this.part.texture;
  }
  get transform() {
    return this.view.groupTransform;
  }
  get color() {
    return multiply(this.view.groupColorAlpha, this.part.color);
  }
  get positions() {
    return this.view.mesh.positions;
  }
  get uvs() {
    return this.view.mesh.uvs;
  }
  get indices() {
    return this.view.mesh.indices;
  }
  get attributeOffset() {
    return this.part.vertexStart;
  }
  get attributeSize() {
    return this.part.vertexCount;
  }
  get indexOffset() {
    return this.part.indexStart;
  }
  get indexSize() {
    return this.part.indexCount;
  }

  prepare() {
    this.blend(this.view, this.part.blend);
  }
}

/** The Pixi object that draws a skeleton in its present pose. */
export class SkeletonView extends MeshView {
  override readonly renderPipeId = 'skeleton';
  readonly mesh = new SkeletonMesh();
  /** The shape that the renderer knows. */
  builtShape = -1;
  private readonly elements: Element[] = [];

  /** Takes over the skeleton's pose. */
  draw(skeleton: Skeleton) {
    this.mesh.update(skeleton);
    this.follow();
  }

  /** Shows what has become of the triangles. */
  protected follow() {
    for (let index = this.elements.length; index < this.mesh.batchCount; index++) {
      this.elements.push(new Element(this, this.mesh.batches[index]));
    }
    this.onViewUpdate();
  }

  eachElement(work: (element: Element) => void) {
    for (let index = 0; index < this.mesh.batchCount; index++) work(this.elements[index]);
  }

  get sources() {
    return this.mesh.batches.slice(0, this.mesh.batchCount).map(({ texture }) => texture.source);
  }
}

class SkeletonPipe implements RenderPipe<SkeletonView> {
  static extension = { type: [ExtensionType.WebGLPipes, ExtensionType.WebGPUPipes], name: 'skeleton' } as const;

  constructor(private readonly renderer: Renderer) {}

  /** True makes Pixi gather everything around the figure anew. */
  validateRenderable(view: SkeletonView) {
    return view.builtShape !== view.mesh.shape;
  }

  addRenderable(view: SkeletonView, instructions: InstructionSet) {
    view.builtShape = view.mesh.shape;
    view.eachElement((element) => {
      element.prepare();
      this.renderer.renderPipes.batch.addToBatch(element, instructions);
    });
  }

  updateRenderable(view: SkeletonView) {
    view.eachElement((element) => element.update());
  }

  destroy() {}
}

// A pipe that is registered after the renderer's start is not asked: this module must be loaded before it.
extensions.add(SkeletonPipe);

/** Multiplies two colours of the form 0xAABBGGRR. */
function multiply(first: number, second: number) {
  if (second === WHITE) return first;
  let product = 0;
  for (let shift = 0; shift < 32; shift += 8) {
    product |= Math.round((((first >>> shift) & 255) * ((second >>> shift) & 255)) / 255) << shift;
  }
  return product >>> 0;
}
