/*
 * Builds a scene file into nodes, fills its named elements and shows a clone of one of them.
 * Loading is asynchronous: the two places are on the page at once, and the rest happens in the
 * callback.
 */
import type { Button } from '../../src/engine/controls/Button';
import type { List } from '../../src/engine/controls/List';
import type { TabStrip } from '../../src/engine/controls/TabStrip';
import { Node } from '../../src/engine/node';
import { buildScene, cloneNode, type Vars } from '../../src/engine/scene/build';
import { scenes } from '../../src/engine/scene/store';
import type { Label } from '../../src/engine/text/Label';
import type { Page } from '../Page';

const books = ['御剑篇', '凝气篇', '筑基篇', '金丹篇', '元婴篇', '化神篇', '炼虚篇', '合体篇', '大乘篇'];

function fill(vars: Vars) {
  const list = vars.get('list') as List;
  // Set before the array, so that the handler is there when cells are first filled.
  list.renderHandler = (cell, index) => {
    (cell.childByName('txtName') as Label).text = books[index];
  };
  list.array = books;
  (vars.get('tab') as TabStrip).selectedIndex = 0;
  const read = vars.get('btnRead') as Button;
  read.onClick = () => {
    read.selected = !read.selected;
  };
}

export function show(page: Page) {
  page.heading('Scene files');
  const place = page.add('ui/gallery/Controls.scene', new Node().setSize(672, 470));
  const copy = page.add('an element of it once more', new Node().setSize(150, 58));
  scenes.load('ui/gallery/Controls', (scene) => {
    // The file may be missing, or the page may have gone in the meantime.
    if (!scene || page.destroyed) return;
    // buildScene fills this map with the named elements, so fill and cloneNode can use it only
    // afterwards.
    const vars: Vars = new Map();
    place.addChild(buildScene(scene, vars));
    fill(vars);
    copy.addChild(cloneNode(vars.get('btnRead')!)).setPos(0, 0);
  });
}
