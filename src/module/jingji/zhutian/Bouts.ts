import { Global } from '../../../core/Global';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';

const NAMES = ['一', '二', '三'];
const SIZE = 40;
const GAP = 8;

const looks = {
  open: { color: '#a39a88', ground: '#3a352f' },
  now: { color: '#f7dc80', ground: '#7d5a2a' },
  won: { color: '#f7dc80', ground: '#3c6b4a' },
  lost: { color: '#e9e7dd', ground: '#7b3f3a' },
};

/** How the three bouts of a fight have ended for one side, and which one goes on. */
export class Bouts extends Node {
  private readonly texts = NAMES.map((_, index) => {
    const look = { x: index * (SIZE + GAP), width: SIZE, height: SIZE, align: 'center', valign: 'middle' } as const;
    return this.addChild(set(new Label(), look, { fontSize: 24, font: Global.font2 }));
  });

  constructor() {
    super();
    this.setSize(NAMES.length * (SIZE + GAP) - GAP, SIZE);
  }

  /** `results` tell who has won each bout: 1 the left side, 2 the right one, 0 nobody yet. */
  show(results: readonly number[], side: 1 | 2) {
    const now = results.indexOf(0);
    this.graphics.clear();
    this.texts.forEach((text, index) => {
      const result = results[index] ?? 0;
      const look = result ? (result === side ? 'won' : 'lost') : index === now ? 'now' : 'open';
      const { color, ground } = looks[look];
      set(text, { text: { won: '胜', lost: '败', open: NAMES[index], now: NAMES[index] }[look], color });
      this.graphics.circle(text.x + SIZE / 2, SIZE / 2, SIZE / 2, ground);
    });
  }
}
