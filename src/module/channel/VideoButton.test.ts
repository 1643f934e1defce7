import { expect, test, vi } from 'vitest';
import { host } from '../../engine/host';
import { Label } from '../../engine/ui';
import { VideoButton } from './VideoButton';

test('the second tap ends the recording on the screen, and a video that comes later is still shared', () => {
  let tellEnd = (_video: object) => {};
  const recorder = { start() {}, stop() {}, onStop: (told: typeof tellEnd) => (tellEnd = told) };
  host.global.sdk = { getVideoObj: () => recorder };
  const share = vi.fn();
  const button = new VideoButton(share);
  const time = () => (button.children.find((child) => child instanceof Label) as Label).text;
  button.emit('click');
  expect(time()).not.toBe('');
  button.emit('click');
  expect(time()).toBe('');
  tellEnd({ videoPath: 'a.mp4' });
  expect(share).toHaveBeenCalledOnce();
  button.emit('click');
  expect(time()).not.toBe('');
});
