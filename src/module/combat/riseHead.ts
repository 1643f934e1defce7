import { urlHead } from '../../core/Skins';
import { set } from '../../engine/set';
import { tweenChain } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';

/** A hero's head with "+1" rises from a figure and is gone. */
export function riseHead(figure: Node, icon: number | string, done?: () => void) {
  const badge = figure.addChild(new Node()).setPos(-35, -120);
  badge.addChild(new Image(urlHead(icon))).setSize(32, 32);
  const count = badge.addChild(new Label()).setPos(36, 4);
  set(count, { text: '+1', fontSize: 24, color: '#ffffff', stroke: 2, strokeColor: '#333333' });
  const end = () => {
    badge.destroy();
    done?.();
  };
  tweenChain(badge, [
    { to: { y: -180 }, ms: 800, ease: 'circOut' },
    { to: { y: -220, alpha: 0 }, ms: 200, ease: 'circOut', done: end },
  ]);
}
