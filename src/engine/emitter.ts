import { guarded } from './guard';

// biome-ignore lint/suspicious/noExplicitAny: each event has arguments of its own
export type Listener = (...args: any[]) => void;

interface Entry {
  listener: Listener;
  owner: unknown;
  once: boolean;
}

/**
 * Named events. The same function for the same owner is held once, so binding again never doubles a handler. A listener
 * that fails keeps the event neither from the others nor from its sender's next step.
 */
export class Emitter {
  private readonly entries = new Map<string, Entry[]>();

  on(type: string, listener: Listener, owner?: unknown) {
    this.add(type, { listener, owner, once: false });
    return this;
  }

  once(type: string, listener: Listener, owner?: unknown) {
    this.add(type, { listener, owner, once: true });
    return this;
  }

  /** Without a listener all of the type go; with an owner alone all of that owner. */
  off(type: string, listener?: Listener, owner?: unknown) {
    const kept = (this.entries.get(type) ?? []).filter(
      (entry) =>
        (listener !== undefined && entry.listener !== listener) || (owner !== undefined && entry.owner !== owner),
    );
    this.replace(type, kept);
    return this;
  }

  /** Removes every listener of an owner, or all there are. */
  offAll(owner?: unknown) {
    for (const type of [...this.entries.keys()]) this.off(type, undefined, owner);
    return this;
  }

  has(type: string) {
    return this.entries.has(type);
  }

  emit(type: string, ...args: unknown[]) {
    const entries = this.entries.get(type);
    if (!entries) return false;
    for (const entry of entries.slice()) {
      const held = this.entries.get(type);
      if (!held?.includes(entry)) continue;
      if (entry.once) {
        this.replace(
          type,
          held.filter((other) => other !== entry),
        );
      }
      guarded(() => entry.listener.apply(entry.owner, args));
    }
    return true;
  }

  private add(type: string, entry: Entry) {
    const held = this.entries.get(type) ?? [];
    const same = held.findIndex((other) => other.listener === entry.listener && other.owner === entry.owner);
    if (same < 0) this.entries.set(type, [...held, entry]);
    else
      this.entries.set(
        type,
        // Who listens for good hears the next time, too.
        held.map((other, index) => (index === same ? { ...entry, once: entry.once && other.once } : other)),
      );
  }

  private replace(type: string, entries: Entry[]) {
    if (entries.length) this.entries.set(type, entries);
    else this.entries.delete(type);
  }
}
