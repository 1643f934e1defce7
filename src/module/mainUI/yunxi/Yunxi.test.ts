import { expect, test } from 'vitest';
import { blankWidget } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { Yunxi } from './Yunxi';

test('she says her text letter by letter when she is tapped, and falls silent', () => {
  const guide = blankWidget(Yunxi);
  stage.addChild(guide);
  const { boxTalk, txtTalk } = guide.ui;
  const run = (ms: number) => {
    for (let passed = 0; passed < ms; passed += 20) frame.tick(20);
  };
  guide.text = '你好吗';
  guide.emit('click');
  run(220);
  expect([boxTalk.visible, txtTalk.text, boxTalk.scaleX]).toEqual([true, '你好', 1]);
  run(100);
  // A second tap doesn't begin anew.
  guide.emit('click');
  run(2900);
  expect([boxTalk.visible, txtTalk.text]).toEqual([true, '你好吗']);
  run(400);
  expect(boxTalk.visible).toBe(false);
  guide.emit('click');
  guide.removeSelf();
  run(1000);
  expect([boxTalk.visible, txtTalk.text]).toEqual([false, '']);
});
