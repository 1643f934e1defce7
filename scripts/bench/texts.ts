import { Text } from 'pixi.js';
import { frame } from '../../src/engine/frame';
import type { Node } from '../../src/engine/node';
import { Label } from '../../src/engine/text/Label';

/** In every frame each fifth of them changes. */
const isDue = (index: number) => (index + frame.count) % 5 === 0;

/** 150 labels of which 30 change in every frame. The returned function ends it. */
export function benchTexts(parent: Node) {
  const labels = Array.from({ length: 150 }, (_, index) => {
    const label = new Label();
    label.fontSize = 18 + (index % 4) * 2;
    label.setPos((index % 5) * 144, Math.floor(index / 5) * 40);
    return parent.addChild(label);
  });
  const stop = frame.on('update', () => {
    labels.forEach((label, index) => {
      if (isDue(index)) label.text = `战力 ${frame.count * 7 + index}`;
    });
  });
  return () => {
    stop();
    for (const label of labels) label.destroy();
  };
}

/** The same with the renderer's own texts. */
export function benchPixiTexts(parent: Node) {
  const texts = Array.from({ length: 150 }, (_, index) => {
    const style = { fontFamily: 'Microsoft YaHei', fontSize: 18 + (index % 4) * 2, fill: '#ffffff' };
    const text = parent.view.addChild(new Text({ text: '', style }));
    text.position.set((index % 5) * 144, Math.floor(index / 5) * 40);
    return text;
  });
  const stop = frame.on('update', () => {
    texts.forEach((text, index) => {
      if (isDue(index)) text.text = `战力 ${frame.count * 7 + index}`;
    });
  });
  return () => {
    stop();
    for (const text of texts) text.destroy();
  };
}
