import { afterEach, expect, it, vi } from 'vitest';
import { SoundManager } from '../../../core/SoundManager';
import { HeroVoice } from './HeroVoice';

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

it('greets at most once in ten seconds, and is silent once its page has gone', () => {
  vi.useFakeTimers();
  const line = { stop: vi.fn() };
  const play = vi.spyOn(SoundManager, 'playSound').mockReturnValue(line);
  const voice = new HeroVoice();
  voice.greet(0);
  expect(play).not.toHaveBeenCalled();
  voice.greet(7);
  voice.stop();
  expect(line.stop).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(9_999);
  voice.greet(7);
  expect(play).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(1);
  voice.greet(7);
  expect(play).toHaveBeenCalledTimes(2);
});
