import { cloneNode } from '../../engine/scene/build';
import { SceneNode } from '../../engine/scene/SceneNode';
import { set } from '../../engine/set';
import { Button, type Node, ScrollPanel } from '../../engine/ui';
import { Tab } from '../comp/base/Tab';

const GROUPS = 8;

const buttonsIn = (node: Node): Node[] => (node instanceof Button ? [node] : node.children.flatMap(buttonsIn));

/** The tabs of the groups in scenes that have but two of them: all others are like the first, and as far apart. */
export class JjcGodScheduleTab extends SceneNode {
  static override scene = 'ui/panel/jjcGod/JjcGodScheduleTab.scene';

  override onBuilt() {
    const [first, second, ...more] = buttonsIn(this);
    if (!second) return;
    const { x, y } = first;
    const step = second.x - x;
    for (const sample of [second, ...more]) sample.destroy();
    const tabs = [first, ...Array.from({ length: GROUPS - 1 }, () => cloneNode(first))];
    const strip = set(new ScrollPanel(), { direction: 'horizontal', left: 0, right: 0, top: 0, bottom: 0 });
    for (const [index, tab] of tabs.entries()) strip.content.addChild(tab).setPos(x + index * step, y);
    this.addChild(strip);
    this.addScript(new Tab(tabs));
  }
}
