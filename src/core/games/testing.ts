import { frame } from '../../engine/frame';
import { GameSteps, RATE, type Steppable } from './GameSteps';

/** Chance that comes out the same each time. */
export function seeded(seed: number) {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/** Frames a second of slow, usual and fast screens. */
export const screenRates = [30, RATE, 120];

/** Plays a game for some seconds on a screen; `act` is what the player does at each step, before it. */
export function play(game: Steppable, seconds: number, screenRate = RATE, act: (step: number) => void = () => {}) {
  let step = 0;
  const steps = new GameSteps({}, () => {});
  steps.begin({
    step() {
      if (step === seconds * RATE) return;
      act(step++);
      game.step();
    },
  });
  for (let shown = 0; shown <= seconds * screenRate; shown++) frame.tick(1000 / screenRate);
  steps.end();
}
