import { afterEach, beforeEach, expect, test } from 'vitest';
import { Global } from '../../../core/Global';
import { screenRates } from '../../../core/games/testing';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import type { Node } from '../../../engine/ui';
import { FishMiniPanel } from './FishMiniPanel';
import { FishingDay } from './fishing';
import { MiniGamePanel } from './MiniGamePanel';
import { ShenmoBattlePanel } from './shenmo/ShenmoBattlePanel';
import { ShenmoEnd } from './shenmo/ShenmoEnd';
import { ShenmoLevels } from './shenmo/ShenmoLevels';

const wait = (ms: number, rate: number) => {
  for (let time = 0; time < ms; time += 1000 / rate) frame.tick(1000 / rate);
};

afterEach(() => {
  Global.IS_OPENMINIGAME = 0;
});

test('the chooser leads to the game that is set, and stays where there is none', () => {
  const chooser = showBlank(MiniGamePanel);
  Global.IS_OPENMINIGAME = 9;
  chooser.ui.btnStart.emit('click');
  expect(chooser.isOpen).toBe(true);
  Global.IS_OPENMINIGAME = 1;
  chooser.ui.btnStart.emit('click');
  expect([chooser.isOpen, FishMiniPanel.getInstance().isOpen]).toEqual([false, true]);
});

test('fish add up to the goal of a level, and each level asks for more', () => {
  const best = new FishingDay(() => 0.7);
  for (let cast = 0; cast < 9; cast++) best.cast();
  expect([best.curJiFen, best.isDone]).toEqual([90, false]);
  best.curJiFen = 95;
  best.cast();
  expect([best.curJiFen, best.isDone]).toEqual([105, true]);
  best.next();
  expect([best.maxJiFen, best.curJiFen, best.list]).toEqual([110, 0, []]);
});

/** The board of the towers, played with a finger. */
const board = showBlank(ShenmoBattlePanel);
const heroOf = () => board.ui.boxTowers.children.at(-1) as Node;
const drag = (x: number, y: number) => {
  const hero = heroOf();
  const from = hero.toStage({ x: 0, y: -20 });
  stage.input.down(from.x, from.y);
  const to = board.ui.boxTowers.toStage({ x, y });
  stage.input.move(to.x, to.y);
  stage.input.move(to.x, to.y);
  stage.input.up(to.x, to.y);
};

beforeEach(() => {
  ShenmoLevels.nowIndex = 1;
  board.close();
  board.ui.boxTowers.setSize(720, 1280);
  board.show(1);
});

const ENEMY_X = 541;
/** The height of a floor's middle. */
const floorAt = (slot: number) => board.height - (board.height / 6) * (slot + 1) + 51;

test.each(screenRates)(
  'the hero goes back unless he is let go over a floor; the first level is won from the weakest up, at %i frames a second',
  (rate) => {
    const { x, y } = heroOf();
    drag(x + 60, y);
    expect([heroOf().x, heroOf().y]).toEqual([x, y]);
    drag(ENEMY_X, 300);
    expect([heroOf().x, heroOf().y]).toEqual([x, y]);
    const end = showBlank(ShenmoEnd, 2);
    end.close();
    drag(ENEMY_X, floorAt(0));
    wait(1000, rate);
    drag(180, floorAt(1));
    wait(1500, rate);
    drag(ENEMY_X, floorAt(0));
    wait(1000, rate);
    expect([end.isOpen, end.ui.txtBubble.text, ShenmoLevels.nowIndex, board.isOpen]).toEqual([
      true,
      '算你厉害',
      2,
      false,
    ]);
  },
);
