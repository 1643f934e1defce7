import { List } from '../../engine/controls/List';
import { Press } from '../../engine/input';
import { loader } from '../../engine/loader';
import { Node } from '../../engine/node';
import { buildScene, type Vars } from '../../engine/scene/build';
import type { SceneEntry } from '../../engine/scene/format';
import { Script } from '../../engine/script';
import { install } from '../../net/install';
import { panels } from '../panel';
import { Widget } from '../widget';
import type { BasePanel } from './BasePanel';
import { missingIn } from './contract';
import { type Control, type Controls, needOf } from './controls';
import { PanelManager } from './PanelManager';

// Lets unit tests run a panel without its files: nothing is ever loaded, and its view is made from its controls.

loader.read = () => new Promise(() => {});
PanelManager.init();
install({ panel: (name) => Reflect.get(panels, name) });

/** A finger on a button. */
export const tap = (node: Node) => node.emit('click', new Press(node, 0, 0));

function blankControl(control: Control): Node {
  const { kind } = needOf(control);
  const made = new kind();
  if (made instanceof Script) {
    // Scripts that fill a list hand it out.
    const owner = 'list' in kind.prototype ? new List() : new Node();
    owner.addScript(made);
    return owner;
  }
  if (made instanceof Widget) made.onBuilt(addBlanks(made, (made.constructor as typeof Widget).controls));
  return made;
}

function addBlanks(parent: Node, controls: Controls) {
  const vars: Vars = new Map();
  for (const [name, need] of Object.entries(controls)) {
    const control = parent.addChild(blankControl(need));
    control.name = name;
    vars.set(name, control);
  }
  return vars;
}

/** A widget whose parts are there, as in a scene. */
export function blankWidget<W extends Widget>(WidgetClass: new () => W): W {
  return blankControl(WidgetClass) as W;
}

type PanelOf<Panel extends BasePanel> = (new () => Panel) & Pick<typeof BasePanel, 'getInstance' | 'options'>;

/** Opens a panel with these arguments; its view comes at once, each control blank and in no special place. */
export function showBlank<Panel extends BasePanel>(
  PanelClass: PanelOf<Panel>,
  ...args: Parameters<Panel['open']>
): Panel {
  const view = new Node();
  return show(PanelClass, view, () => addBlanks(view, PanelClass.options.controls), args);
}

/** Opens a panel with this scene in place of its own. */
export function showScene<Panel extends BasePanel>(PanelClass: PanelOf<Panel>, scene: SceneEntry): Panel {
  const vars: Vars = new Map();
  // Whoever reads the file also says what stands in it.
  missingIn(scene, PanelClass.options.controls);
  return show(PanelClass, buildScene(scene, vars), () => vars, []);
}

function show<Panel extends BasePanel>(
  PanelClass: PanelOf<Panel>,
  view: Node,
  varsOf: () => Vars,
  args: readonly unknown[],
): Panel {
  const panel = PanelClass.getInstance() as unknown as Panel;
  panel.update = () => {};
  (panel.open as (...args: readonly unknown[]) => void)(...args);
  // Where `open` only asks, its view comes without the server here.
  if (!panel.isOpen) (panel as unknown as { comeUp(): void }).comeUp();
  // Not for game code, hence out of its reach.
  if (!panel.isReady) (panel as unknown as { receive(view: Node, vars: Vars): void }).receive(view, varsOf());
  return panel;
}
