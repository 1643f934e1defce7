import { outside } from '../net/install';
import { BasePanel, type PanelOptions } from './ui/BasePanel';
import type { Controls, WithControls } from './ui/controls';
import { FloatTip } from './ui/FloatTip';

type PanelClass = (abstract new () => BasePanel) & Omit<typeof BasePanel, 'prototype'>;

/** A panel class made from data. `Base` lets a panel build on another one and add to its controls. */
export function panel<const C extends Controls>(options: PanelOptions<C>): WithControls<typeof BasePanel, C>;
export function panel<const C extends Controls, Base extends PanelClass>(
  options: Partial<PanelOptions<C>>,
  Base: Base,
): WithControls<Base, C>;
export function panel(options: Partial<PanelOptions>, Base: PanelClass = BasePanel): unknown {
  const inherited = Base.options as PanelOptions | undefined;
  abstract class MadePanel extends (Base as typeof BasePanel) {
    static override options = {
      ...inherited,
      ...options,
      controls: { ...inherited?.controls, ...options.controls },
    } as PanelOptions;
  }
  return MadePanel;
}

/** Every screen by its class name. A screen's own file adds its line here; those still to come stand in later.ts. */
// biome-ignore lint/suspicious/noEmptyInterface: the screens fill it
export interface Panels {}

declare module '../net/routes' {
  interface Consumers extends Panels {}
}

/** A screen that is not built yet: whatever is asked of it shows "暂未开启". */
// biome-ignore lint/suspicious/noExplicitAny: its members are not known yet
export type Later = any;

type Screen<Panel> = { readonly prototype: Panel; getInstance(): unknown } | { getInstance: () => Partial<Panel> };

const registered = new Map<string, { getInstance(): unknown }>();
const missing = new Map<string, unknown>();

/** Registers screens under the names they are given with: the build shortens class names. */
export function register(screens: { readonly [Name in keyof Panels]?: Screen<Panels[Name]> }) {
  for (const [name, screen] of Object.entries(screens)) registered.set(name, screen);
}

function standIn(name: string) {
  let found = missing.get(name);
  if (!found) {
    const sayLater = () => {
      console.warn(`${name} is not there yet.`);
      FloatTip.add('暂未开启');
    };
    const members = { isOpen: false, open: sayLater, show: sayLater, myHeroShow: sayLater };
    const doNothing = () => false;
    found = new Proxy(members, {
      get(held, key) {
        const name = String(key);
        const answer = name.startsWith('open') ? sayLater : doNothing;
        return Reflect.get(held, key) ?? (name.startsWith('GC_') ? () => outside.unheard(name) : answer);
      },
    });
    missing.set(name, found);
  }
  return found;
}

/** The one instance of any screen, made when it is first asked for: `panels.HeroDetail.open(uuid)`. */
export const panels = new Proxy({} as Panels, {
  get: (_target, name: string) => registered.get(name)?.getInstance() ?? standIn(name),
});

/** Whether a screen has been built. */
export const hasPanel = (name: string) => registered.has(name);
