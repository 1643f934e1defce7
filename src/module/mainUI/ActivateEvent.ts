import { Emitter } from '../../engine/emitter';

const ACTIVATE = 'activate';
const events = new Emitter();

/** The main screen is the player's again: nothing lies above it, and no step of the tutorial holds it. */
export const ActivateEvent = {
  on(caller: object, listener: () => void) {
    events.on(ACTIVATE, listener, caller);
  },

  activate() {
    events.emit(ACTIVATE);
  },
};
