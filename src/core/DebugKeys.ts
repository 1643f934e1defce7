import { frame } from '../engine/frame';
import { host, type Key } from '../engine/host';
import { Global } from './Global';

/** A shortcut for those who build and test the game with a keyboard. */
export interface DebugKey {
  /** The key's place on the keyboard: "Enter", "ArrowUp", "KeyI". */
  code: string;
  /** Only together with the control key. */
  ctrl?: boolean;
  run(): void;
  /** True while the player types into a text field of the key's own screen. The keys of all other fields are theirs. */
  isOwnField?(): boolean;
}

const keys: DebugKey[] = [];

function press({ code, ctrl, typing }: Key) {
  if (!Global.debugKey) return;
  const key = keys.find((known) => known.code === code && (ctrl || !known.ctrl));
  if (key && (!typing || key.isOwnField?.())) key.run();
}

export const DebugKeys = {
  /** Features add the keys of their own screens. */
  add(...added: DebugKey[]) {
    keys.push(...added);
  },

  init() {
    if (!Global.debugKey) return;
    host.onKey((kind, key) => {
      if (kind === 'down') frame.post(() => press(key));
    });
  },
};
