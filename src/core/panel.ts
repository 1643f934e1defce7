import { lateCode } from '../engine/lateCode';
import { BasePanel } from './ui/BasePanel';
import { noteContract } from './ui/contract';
import type { Controls, WithControls } from './ui/controls';
import type { PanelOptions } from './ui/PanelOptions';

type PanelClass = (abstract new () => BasePanel) & Omit<typeof BasePanel, 'prototype'>;

/** A panel class made from data. `Base` lets a panel build on another one and add to its controls. */
export function panel<const C extends Controls>(options: PanelOptions<C>): WithControls<typeof BasePanel, C>;
export function panel<const C extends Controls, Base extends PanelClass>(
  options: Partial<PanelOptions<C>>,
  Base: Base,
): WithControls<Base, C>;
export function panel(options: Partial<PanelOptions>, Base: PanelClass = BasePanel): unknown {
  const inherited = Base.options as PanelOptions | undefined;
  const whole = {
    ...inherited,
    ...options,
    controls: { ...inherited?.controls, ...options.controls },
  } as PanelOptions;
  if (whole.scene) noteContract(whole.scene, whole.controls);
  abstract class MadePanel extends (Base as typeof BasePanel) {
    static override options = whole;
  }
  return MadePanel;
}

/** Every screen by its class name, from what registers itself. */
// biome-ignore lint/suspicious/noEmptyInterface: `src/panels.d.ts` fills it, which `npm run generate` makes
export interface Panels {}

declare module '../net/routes' {
  interface Consumers extends Panels {}
}

type Screen<Panel> = { readonly prototype: Panel; getInstance(): unknown } | { getInstance: () => Partial<Panel> };

const registered = new Map<string, { getInstance(): unknown }>();
const missing = new Map<string, unknown>();

/** Registers screens under the names they are given with: the build shortens class names. */
export function register(screens: { readonly [Name in keyof Panels]?: Screen<Panels[Name]> }) {
  for (const [name, screen] of Object.entries(screens)) registered.set(name, screen);
}

type Held = Record<string | symbol, unknown>;

/**
 * Stands in for a screen whose file isn't there. What is asked of it happens once the file comes, if it is on its way, and
 * never in a test of its neighbours.
 */
function standIn(name: string) {
  let found = missing.get(name);
  if (!found) {
    const screen = () => getScreen(name) as Held;
    const later =
      (key: string | symbol) =>
      (...args: unknown[]) =>
        lateCode.isComing && lateCode.await(() => (screen()[key] as (...args: unknown[]) => void)(...args));
    found = new Proxy({ isOpen: false, open: later('open'), show: later('show') } as Held, {
      get: (held, key) => held[key] ?? later(key),
      set(held, key, value) {
        held[key] = value;
        if (lateCode.isComing) lateCode.await(() => Reflect.set(screen(), key, value));
        return true;
      },
    });
    missing.set(name, found);
  }
  return found;
}

const getScreen = (name: string) => registered.get(name)?.getInstance() ?? standIn(name);

/** The one instance of any screen, made when it is first asked for: `panels.HeroDetail.open(uuid)`. */
export const panels = new Proxy({} as Panels, { get: (_target, name: string) => getScreen(name) });
