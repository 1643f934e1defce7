import { expect, test } from 'vitest';
import { register } from '../../core/screen';
import { SceneHomeReturn } from './SceneHomeReturn';

test('on the way home the panels that show close, the last one first', () => {
  const done: string[] = [];
  const makePanel = (name: string, isShown: boolean) => ({
    inStage: () => isShown,
    close: () => done.push(name),
  });
  const [map, log, info] = [makePanel('map', true), makePanel('log', false), makePanel('info', true)];
  for (const panel of [map, log, info, map]) SceneHomeReturn.register(panel);
  register({ MenuBar: { getInstance: () => ({ onTab: (tab: number) => done.push(`tab ${tab}`) }) } });

  SceneHomeReturn.toHome();
  expect(done).toEqual(['info', 'map', 'tab 0']);
});
