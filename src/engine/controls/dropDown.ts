import { Node } from '../node';
import { set } from '../set';
import { stage } from '../stage';

export interface DropDownOptions {
  /** Runs with the index of the entry that was tapped, once the menu is closed. */
  choose(index: number): void;
  /** Runs when the menu closes, however that comes about. */
  closed?(): void;
}

/** A node of the parent's size, place and scale on the stage, so that what moves over keeps its spot and its layout. */
function standIn(parent: Node) {
  const origin = parent.toStage({ x: 0, y: 0 });
  const corner = parent.toStage({ x: 1, y: 1 });
  const node = new Node().setSize(parent.width, parent.height).setPos(origin.x, origin.y);
  return node.setScale(corner.x - origin.x, corner.y - origin.y);
}

/**
 * Shows a menu that lies hidden in its panel. It comes to lie above everything else; a press anywhere outside its
 * entries closes it and does nothing else. The returned function closes it, too.
 */
export function dropDown(menu: Node, entries: readonly Node[], { choose, closed }: DropDownOptions) {
  const home = menu.parent;
  if (!home) throw new Error('A drop-down menu needs a place in a panel.');
  const layer = home.childIndex(menu);
  const catcher = stage.addChild(new Node());
  set(catcher, { left: 0, right: 0, top: 0, bottom: 0 });

  const close = () => {
    if (catcher.destroyed) return;
    home.off('leave', close);
    for (const entry of entries) entry.offAll(catcher);
    menu.visible = false;
    home.addChildAt(menu, layer);
    catcher.destroy();
    closed?.();
  };

  catcher.on('down', (press) => {
    if (!entries.some((entry) => entry.contains(press.target))) close();
  });
  entries.forEach((entry, index) => {
    const choice = () => {
      close();
      choose(index);
    };
    entry.on('click', choice, catcher);
  });
  home.once('leave', close);
  catcher.addChild(standIn(home)).addChild(menu);
  menu.visible = true;
  return close;
}
