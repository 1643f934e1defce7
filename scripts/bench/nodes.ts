import { Container, Graphics, type Renderer, Sprite, type Texture } from 'pixi.js';
import { frame } from '../../src/engine/frame';
import { Image } from '../../src/engine/Image';
import type { Node } from '../../src/engine/node';

const COUNT = 2000;

const place = (index: number, time: number) => ({
  x: ((index * 37) % 700) + Math.sin(time / 20 + index) * 10,
  y: ((index * 53) % 1260) + Math.cos(time / 20 + index) * 10,
});

/** A small square, for what is about nodes and not about pictures. */
export function makeDot(renderer: Renderer): Texture {
  return renderer.generateTexture(new Graphics().rect(0, 0, 12, 12).fill('#d9b36a'));
}

/** 800 pictures that stand still. The returned function ends it. */
export function benchPictures(parent: Node, texture: Texture) {
  const pictures = Array.from({ length: 800 }, (_, index) => {
    const picture = parent.addChild(new Image());
    picture.texture = texture;
    return picture.setPos(place(index, 0).x, place(index, 0).y);
  });
  return () => {
    for (const picture of pictures) picture.destroy();
  };
}

/** 2,000 pictures that all move in every frame. */
export function benchNodes(parent: Node, texture: Texture) {
  const nodes = Array.from({ length: COUNT }, () => {
    const picture = parent.addChild(new Image());
    picture.texture = texture;
    return picture;
  });
  const stop = frame.on('update', () => {
    nodes.forEach((node, index) => {
      const { x, y } = place(index, frame.count);
      node.setPos(x, y);
    });
  });
  return () => {
    stop();
    for (const node of nodes) node.destroy();
  };
}

/** The same with nothing but the renderer's own objects. */
export function benchContainers(parent: Node, texture: Texture) {
  const containers = Array.from({ length: COUNT }, () => {
    const container = parent.view.addChild(new Container());
    container.addChild(new Sprite(texture));
    return container;
  });
  const stop = frame.on('update', () => {
    containers.forEach((container, index) => {
      const { x, y } = place(index, frame.count);
      container.position.set(x, y);
    });
  });
  return () => {
    stop();
    for (const container of containers) container.destroy({ children: true });
  };
}

export function benchSprites(parent: Node, texture: Texture) {
  const sprites = Array.from({ length: 800 }, (_, index) => {
    const sprite = parent.view.addChild(new Sprite(texture));
    sprite.position.copyFrom(place(index, 0));
    return sprite;
  });
  return () => {
    for (const sprite of sprites) sprite.destroy();
  };
}
