import { expect, test, vi } from 'vitest';
import { host } from '../src/engine/host';
import { Node } from '../src/engine/node';
import { stage } from '../src/engine/stage';
import { TextInput } from '../src/engine/text/TextInput';
import { compose, hold, tap } from './setup/pointer';
import { openScreen, until } from './setup/screen';

/** The tests' page lies within another one: it gets lower as by a phone's keyboard. */
const page = window.frameElement as HTMLElement;
const { height } = page.style;

async function cover(covered: number) {
  page.style.height = `${1280 - covered}px`;
  await until(() => window.innerHeight === 1280 - covered);
}

test('the game lies still beneath a keyboard, what is written above it, and all that the player sees is sent', async () => {
  const canvas = (await openScreen()).canvas as HTMLCanvasElement;
  const top = () => canvas.getBoundingClientRect().top;
  const isWriting = () => document.activeElement instanceof HTMLInputElement;
  const [button, upper, lower] = [new Node(), new TextInput(), new TextInput()];
  const parts = [button, upper, lower];
  for (const [index, part] of parts.entries()) stage.addChild(part.setPos(100, 800 + 100 * index).setSize(300, 50));
  const sent: string[] = [];
  button.on('click', () => sent.push(upper.text + lower.text));

  await tap(lower);
  await cover(500);
  await until(() => top() === 780 - 1050 - 20);
  await compose('云');
  await tap(upper);
  expect(isWriting()).toBe(true);
  await until(() => top() === 780 - 950 - 20);
  expect([host.screenHeight, canvas.clientHeight]).toEqual([1280, 1280]);
  await compose('青');
  const now = vi.spyOn(performance, 'now');
  await hold(button, async () => {
    expect(isWriting()).toBe(true);
    // It may go by itself.
    await cover(0);
    expect(top()).toBe(780 - 950 - 20);
    now.mockReturnValue(performance.now());
  });
  expect([sent, top(), isWriting()]).toEqual([['青云'], 0, false]);
  // The second of two taps was meant for what lay there before.
  await tap(button);
  expect(sent).toEqual(['青云']);

  now.mockRestore();
  // The next test presses at once.
  await new Promise((done) => setTimeout(done, 300));
  page.style.height = height;
  for (const part of parts) part.destroy();
});
