import { List } from '../../engine/controls/List';
import { loader } from '../../engine/loader';
import { Node } from '../../engine/node';
import type { Vars } from '../../engine/scene/build';
import { Script } from '../../engine/script';
import { Widget } from '../widget';
import type { BasePanel } from './BasePanel';
import type { Controls } from './controls';
import { PanelManager } from './PanelManager';

// Lets unit tests run a panel without its files: nothing is ever loaded, and its view is made from its controls.

loader.read = () => new Promise(() => {});
PanelManager.init();

function blankControl(Control: new () => Node | Script): Node {
  const made = new Control();
  if (made instanceof Script) {
    // Scripts that fill a list hand it out.
    const owner = 'list' in Control.prototype ? new List() : new Node();
    owner.addScript(made);
    return owner;
  }
  if (made instanceof Widget) made.onBuilt(addBlanks(made, (made.constructor as typeof Widget).controls));
  return made;
}

function addBlanks(parent: Node, controls: Controls) {
  const vars: Vars = new Map();
  for (const [name, Control] of Object.entries(controls)) {
    const control = parent.addChild(blankControl(Control));
    control.name = name;
    vars.set(name, control);
  }
  return vars;
}

/** A widget whose parts are there, as in a scene. */
export function blankWidget<W extends Widget>(WidgetClass: new () => W): W {
  return blankControl(WidgetClass) as W;
}

/** Opens a panel with these arguments; its view comes at once, each control blank and in no special place. */
export function showBlank<Panel extends BasePanel>(
  PanelClass: (new () => Panel) & Pick<typeof BasePanel, 'getInstance' | 'options'>,
  ...args: Parameters<Panel['open']>
): Panel {
  const panel = PanelClass.getInstance() as unknown as Panel;
  panel.update = () => {};
  panel.open(...args);
  // Where `open` only asks, its view comes without the server here.
  if (!panel.isOpen) (panel as unknown as { comeUp(): void }).comeUp();
  if (!panel.isReady) {
    const view = new Node();
    const vars = addBlanks(view, PanelClass.options.controls);
    // Not for game code, hence out of its reach.
    (panel as unknown as { receive(view: Node, vars: Vars): void }).receive(view, vars);
  }
  return panel;
}
