import { frame } from '../../src/engine/frame';
import type { Node } from '../../src/engine/node';
import { Label } from '../../src/engine/text/Label';

/** 150 labels that all change in every frame. The returned function ends it. */
export function benchTexts(parent: Node) {
  const labels = Array.from({ length: 150 }, (_, index) => {
    const label = new Label();
    label.fontSize = 18 + (index % 4) * 2;
    label.setPos((index % 5) * 144, Math.floor(index / 5) * 40);
    return parent.addChild(label);
  });
  const stop = frame.on('update', () => {
    labels.forEach((label, index) => {
      label.text = `战力 ${frame.count * 7 + index}`;
    });
  });
  return () => {
    stop();
    for (const label of labels) label.destroy();
  };
}
