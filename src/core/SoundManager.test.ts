import { beforeEach, expect, it, vi } from 'vitest';
import { sound } from '../engine/sound';
import { SoundManager } from './SoundManager';

/** What can be heard, by the engine's account. */
let music = '';
let played: string[] = [];

beforeEach(() => {
  vi.spyOn(sound, 'music').mockImplementation((path) => {
    music = path;
    played.push(path);
  });
  vi.spyOn(sound, 'stopMusic').mockImplementation(() => {
    music = '';
  });
  vi.spyOn(sound, 'play').mockImplementation((path) => {
    played.push(path);
    return { stop: () => played.push(`end of ${path}`) };
  });
  SoundManager.endMusic();
  played = [];
});

const file = (id: string) => `res/sound/mp3/${id}.mp3`;

it('starts a piece only when it is not playing already', () => {
  SoundManager.playMusic(5);
  SoundManager.playMusic('5');
  SoundManager.endMusic();
  expect(music).toBe('');
  SoundManager.playMusic(5);
  expect(played).toEqual([file('5'), file('5')]);
});

it('returns to the music and the state before', () => {
  SoundManager.playMusicState([7], SoundManager.CITY);
  SoundManager.saveMusic();
  SoundManager.playMusic(9);
  SoundManager.playRecordMusic();
  SoundManager.playMusicState([8], SoundManager.CITY);
  expect(music).toBe(file('7'));
  SoundManager.saveMusicExclude(SoundManager.CITY);
  SoundManager.playMusic(9);
  SoundManager.playMusicState([8], SoundManager.CITY);
  expect(music).toBe(file('8'));
});

it('tries music again that could not be had, whoever asks for it', () => {
  const fail = () => vi.mocked(sound.music).mock.lastCall![1]!.failed!();
  SoundManager.playMusic(5);
  fail();
  SoundManager.playMusic(5);
  SoundManager.playMusicState([7], SoundManager.CITY);
  fail();
  SoundManager.playMusicState([7], SoundManager.CITY);
  SoundManager.playMusicState([7], SoundManager.CITY);
  expect(played).toEqual(['5', '5', '7', '7'].map(file));
});

it('plays what should play once the player switches the music on', () => {
  SoundManager.stopMusic(true);
  SoundManager.playMusic(6);
  expect(music).toBe('');
  SoundManager.stopMusic(false);
  expect(music).toBe(file('6'));
});

it('refuses the same sound twice at once, silence and what the player switched off', () => {
  vi.useFakeTimers({ now: 5000 });
  expect(SoundManager.playSound('104')).toBeDefined();
  vi.setSystemTime(5049);
  expect(SoundManager.playSound(104)).toBeUndefined();
  expect(SoundManager.playSound(104, false, 1, false)).toBeDefined();
  expect(SoundManager.playSound(105)).toBeDefined();
  expect([SoundManager.playSound(0), SoundManager.playSound('')]).toEqual([undefined, undefined]);
  vi.setSystemTime(1000);
  expect(SoundManager.playSound(105), 'the device’s clock was set back').toBeDefined();
  SoundManager.stopSound(true);
  expect(SoundManager.playSound(106)).toBeUndefined();
  SoundManager.stopSound(false);
  vi.useRealTimers();
});

it('lets a sole sound end the one before', () => {
  SoundManager.playSoleSound('a');
  SoundManager.playSoleSound('b');
  expect(played).toEqual([file('a'), `end of ${file('a')}`, file('b')]);
});
