import { attach } from '../../../core/Attach';
import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { openPlayerCard } from '../head/openPlayerCard';
import { RoleHead } from '../role/RoleHead';

const WIDTH = 164;
const HEIGHT = 158;
const HEAD = 92;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 112, y: 26 };

/** One thing to guess. */
export interface Guess {
  title: string;
  /** Whom the player has picked, and who it is in truth. */
  mine?: RoleBase | null;
  real?: RoleBase | null;
  /** In place of the players' names, where they stand for others. */
  names?: readonly [mine?: string, real?: string];
  /** Unset as long as nobody knows. */
  isRight?: boolean;
  /** The player should pick somebody. */
  red?: boolean;
}

interface Actions {
  /** Leads to the choice. */
  pick: (index: number) => void;
  queryType?: number;
}

/** The first above, the next two beside each other, a fourth below. */
const spots = [
  [0.5, 0],
  [0.25, 1],
  [0.75, 1],
  [0.5, 2],
] as const;

/**
 * What has come out, and next to it what the player has guessed: up to four places each.
 *
 *     this.ui.guesses.show(guesses, { pick: (index) => MsgSender.CG_JJCGOD_PREJINGCAI_ROLE_LIST(index + 1) });
 */
export class GuessSlots extends Node {
  private readonly captions = ['比赛结果', '我的竞猜'].map((text) => this.addCaption(text));
  private readonly slots: GuessSlot[][] = [[], []];

  constructor() {
    super();
    this.setSize(680, 530);
  }

  show(guesses: readonly Guess[], { pick, queryType = 0 }: Actions) {
    const half = this.width / 2;
    guesses.forEach((guess, index) => {
      const { title, mine = null, real = null, names = [], isRight, red = false } = guess;
      const [result, own] = this.slots.map((row, side) => this.slotAt(row, index, side * half));
      result.show({ title, role: real, name: names[1], empty: '虚位以待' });
      result.onClick = () => real && openPlayerCard(real, queryType);
      const verdict = isRight === undefined ? '' : isRight ? '猜中' : '没猜中';
      own.show({ title, role: mine, name: names[0], empty: '+', verdict, isRight, red });
      own.onClick = () => pick(index);
    });
  }

  protected override onSized() {
    const half = this.width / 2;
    for (const [side, caption] of this.captions.entries()) set(caption, { x: side * half, width: half });
  }

  private slotAt(row: GuessSlot[], index: number, left: number) {
    const [x, y] = spots[index];
    row[index] ??= this.addChild(new GuessSlot());
    return row[index].setPos(left + (x * this.width) / 2 - WIDTH / 2, 44 + y * (HEIGHT + 4));
  }

  private addCaption(text: string) {
    const look = { fontSize: 28, font: 'MyFont', color: '#e8d6a4', align: 'center', stroke: 2 } as const;
    return this.addChild(set(new Label(text), look));
  }
}

interface Shown {
  title: string;
  role: RoleBase | null;
  name?: string;
  empty: string;
  verdict?: string;
  isRight?: boolean;
  red?: boolean;
}

/** A place of somebody guessed or known. */
class GuessSlot extends Node {
  private readonly title = this.addText({ fontSize: 20, color: '#d8d0bd' });
  private readonly ring = this.addChild(new Node());
  private readonly empty = this.addText({ color: '#c9c0ad', stroke: 0 });
  private readonly head = this.addChild(new RoleHead());
  private readonly nameText = this.addText({ fontSize: 18, color: '#e8e0cc', raw: true, y: 28 + HEAD });
  private readonly verdict = this.addText({ fontSize: 26, font: Global.font2, y: 76 });

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
    const [x, y] = [WIDTH / 2, 26 + HEAD / 2];
    this.ring.graphics.circle(x, y, HEAD * 0.42, '#2f2a26').circle(x, y, HEAD * 0.38, '#514a42');
    this.head
      .setSize(160, 160)
      .setScale(HEAD / 160)
      .setPos((WIDTH - HEAD) / 2, 26);
    this.head.mouseEnabled = false;
  }

  show({ title, role, name = role?.name, empty, verdict = '', isRight, red = false }: Shown) {
    this.title.text = title;
    this.head.data = role;
    this.head.visible = role !== null;
    const isPlus = empty === '+';
    set(this.empty, { text: role ? '' : getLang(empty), fontSize: isPlus ? 48 : 16, y: isPlus ? 44 : 63 });
    this.nameText.text = role ? (name ?? '') : '';
    const [color, strokeColor] = isRight ? ['#f7dc80', '#3c6b4a'] : ['#e9e7dd', '#8c3a36'];
    set(this.verdict, { text: role ? verdict : '', color, strokeColor });
    attach(this, 'red', red && RED);
  }

  private addText(look: Partial<Label>) {
    return this.addChild(set(new Label(), { width: WIDTH, align: 'center', fit: true, stroke: 3 }, look));
  }
}
