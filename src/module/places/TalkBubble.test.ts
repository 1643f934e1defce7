import { expect, test } from 'vitest';
import type { HtmlText } from '../../engine/ui';
import { TalkBubble } from './TalkBubble';

function show(text: string, flipped = false, dy = 0) {
  const bubble = TalkBubble.pop();
  bubble.show(text, flipped, dy);
  const [frame, txt] = bubble.children;
  return { bubble, frame, txt: txt as HtmlText };
}

test('a bubble fits its text and stands above and beside its point', () => {
  const { bubble, frame, txt } = show('你好');
  const height = txt.contentHeight + 60;
  expect([txt.width, frame.width, frame.height]).toEqual([44, 84, height]);
  expect(bubble).toMatchObject({ x: -74, y: -height });
  TalkBubble.push(bubble);

  const long = show('你'.repeat(30), true, -150);
  expect(long.bubble).toBe(bubble);
  expect(long.frame).toMatchObject({ x: 326, scaleX: -1, width: 326 });
  expect(long.bubble).toMatchObject({ x: -10, y: -150 - long.frame.height });
});

test('what players write is no markup, but for the codes of pictures', () => {
  expect(show('<b>#07##69#').txt.html).toBe("&lt;b&gt;<img src='ui/cn/emoji/07.png' width='22' height='22'/>#69#");
});
