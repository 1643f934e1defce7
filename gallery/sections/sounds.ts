import { sound } from '../../src/engine/sound';
import { button, text } from '../looks';
import type { Page } from '../Page';

export function show(page: Page) {
  page.heading('Music');
  page.add(
    'a piece',
    button('登录', () => sound.music('res/sound/mp3/1.mp3')),
  );
  page.add(
    'another',
    button('战斗', () => sound.music('res/sound/mp3/2.mp3')),
  );
  page.add(
    'none',
    button('停止', () => sound.stopMusic(), 'hui'),
  );

  page.heading('Sounds');
  for (const id of [100, 101, 102])
    page.add(
      `${id}`,
      button(`${id}`, () => void sound.play(`res/sound/mp3/${id}.mp3`)),
    );
  let drone: { stop(): void } | undefined;
  page.add(
    'in a loop',
    button('循环', () => (drone ??= sound.play('res/sound/mp3/100.mp3', { loop: true }))),
  );
  const silence = () => {
    drone?.stop();
    drone = undefined;
  };
  page.add('its end', button('停止', silence, 'hui'));
  page.add(
    'all end',
    button('全停', () => sound.stopAll(), 'hui'),
  );

  page.heading('Volumes');
  const volumes = text('');
  const change = (by: number) => () => {
    sound.musicVolume += by;
    sound.soundVolume += by;
    volumes.text = `${sound.musicVolume.toFixed(1)} / ${sound.soundVolume.toFixed(1)}`;
  };
  change(0)();
  page.add('lower', button('-', change(-0.2), 'lan'));
  page.add('higher', button('+', change(0.2), 'lan'));
  page.add('music / sounds', volumes);
}
