import { afterAll, beforeAll, expect, test } from 'vitest';
import { Game } from './Game';

/** Lists of many kinds, tabs with pages, living figures, long texts. */
const screens = [
  ...['BagPanel', 'HeroListPanel', 'CopyMainPanel', 'FriendPanel', 'ForgePanel'],
  ...['FaBaoMainPanel', 'PetMainPanel', 'BillboardMainPanel'],
];
const ROUNDS = 20;
/** In ms. */
const FRAME = 1000 / 60;

interface Result {
  /** Script time from the opening to the end of the frame that shows it, in the quickest round. */
  time: number;
  /** What there is more of than before the rounds. */
  grown: Record<string, number>;
}

/** Opens a screen once as the player does, then often with the same data; the page draws only when it is told to. */
const openOften = (name: string) => `(async () => {
  const { panels } = await import('/src/core/panel.ts');
  const { frame } = await import('/src/engine/frame.ts');
  const { loader } = await import('/src/engine/loader.ts');
  const { stage } = await import('/src/engine/stage.ts');
  const { timers } = await import('/src/engine/timers.ts');
  const { tweens } = await import('/src/engine/tweens.ts');
  const panel = panels.${name};
  if (panel.options.ask) panel.askAgain();
  else panel.open();
  while (!panel.inStage() || loader.isBusy) await new Promise((resolve) => setTimeout(resolve, 50));

  const { args } = panel;
  const { display } = frame;
  frame.display = () => {};
  const { gl } = stage.renderer;
  let textures = 0;
  for (const [verb, change] of [['create', 1], ['delete', -1]]) {
    const plain = gl[verb + 'Texture'];
    gl[verb + 'Texture'] = (...values) => {
      textures += change;
      return plain.apply(gl, values);
    };
  }
  const count = (node) => node.children.reduce((sum, child) => sum + count(child), 1);
  const left = () => ({
    nodes: count(stage) + count(panel),
    timers: timers.list().length,
    tweens: tweens.count,
    textures,
  });
  const times = [];
  const play = (rounds) => {
    for (let round = 0; round < rounds; round++) {
      panel.close();
      // Long enough for whatever moves to come to its end.
      for (let step = 0; step < 5; step++) frame.tick(1000);
      const start = performance.now();
      panel.open(...args);
      frame.tick();
      times.push(performance.now() - start);
    }
  };
  play(3);
  const before = left();
  play(${ROUNDS});
  const grown = Object.entries(left()).map(([kind, number]) => [kind, number - before[kind]]);
  panel.close();
  for (const verb of ['create', 'delete']) delete gl[verb + 'Texture'];
  frame.display = display;
  return { time: Math.min(...times), grown: Object.fromEntries(grown) };
})()`;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

test.each(screens)('%s, once seen, opens within a frame and leaves nothing behind', async (name) => {
  const { time, grown } = (await game.evaluate(openOften(name))) as Result;
  expect(time).toBeLessThan(FRAME);
  // The city goes on beneath it: somebody may have begun to speak. What stays behind stays in each round.
  for (const kind of Object.keys(grown)) expect(grown[kind], kind).toBeLessThan(ROUNDS);
});
