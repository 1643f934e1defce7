import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { ScaleButton } from '../base/ScaleButton';
import { RankNum } from '../rank/RankNum';
import { RoleHead } from '../role/RoleHead';
import { eight, type Players, type Standing, spotsOf, standingOf, type Tree } from './bracketRules';

const PLACE_WIDTH = 168;
const PLACE_HEIGHT = 122;
const HEAD = 78;
const LINE = 4;
const BRIGHT = '#d9b45f';
const FAINT = '#8a8478';

interface Options {
  /** Where winners go; neighbours meet unless it is set. */
  tree?: Tree;
  /** What a tap on a head tells the server of where it was. */
  queryType?: number;
  /** Matches that are still to be fought have their lines, too. */
  hasOpenLines?: boolean;
  /** Losers are grey. */
  greysLosers?: boolean;
  /** For those who know it better than by who holds the next place. */
  standing?: (place: number) => Standing;
  /** The rank that the last winner has. */
  crown?: number;
  /** The fight that the player of a place has won; none where there is nothing to see. */
  replay?: (place: number) => (() => void) | undefined;
}

/**
 * Who has beaten whom, from the first matches above and below to the last winner in the middle. Empty places keep their
 * rings. It lies on its side where it is wider than high.
 *
 *     this.ui.bracket.show(roles, { greysLosers: true, replay: (place) => () => watch(videos[place - 8]) });
 */
export class Bracket extends Node {
  private readonly lines = this.addChild(new Node());
  private places: Place[] = [];

  show(players: Players, options: Options = {}) {
    const { tree = eight, hasOpenLines = false, standing = (place) => standingOf(players, tree, place) } = options;
    const count = tree.length + 1;
    while (this.places.length > count) this.places.pop()!.destroy();
    while (this.places.length < count) this.places.push(this.addChild(new Place()));
    this.layOut(tree);
    this.lines.graphics.clear();
    const standings = this.places.map((_, place) => standing(place));
    const isLit = (place: number) => standings[place] === 'through' || (hasOpenLines && standings[place] === 'ahead');
    const order = [...tree.keys()].sort((one, other) => Number(isLit(one)) - Number(isLit(other)));
    for (const place of order) this.drawLine(this.places[place], this.places[tree[place]], isLit(place));
    this.places.forEach((view, place) => {
      const isWon = tree.includes(place);
      const isOut = standings[place] === 'out';
      view.show(players[place] ?? null, isOut, isWon && players[place] ? options.replay?.(place) : undefined);
      view.head.queryType = options.queryType ?? 0;
      view.gray = isOut && options.greysLosers === true;
      view.crown(place === tree.length && players[place] ? options.crown : undefined);
    });
  }

  private layOut(tree: Tree) {
    const { width, height } = this;
    const isWide = width > height;
    const [roomX, roomY] = [width - PLACE_WIDTH, height - PLACE_HEIGHT];
    spotsOf(tree).forEach(({ x, y }, place) => {
      const [across, down] = isWide ? [y, x] : [x, y];
      // Along the first row the places share the width; the others stand between them.
      const left = isWide ? across * roomX : across * width - PLACE_WIDTH / 2;
      const top = isWide ? down * height - PLACE_HEIGHT / 2 : down * roomY;
      this.places[place].setPos(left, top);
    });
  }

  /** From one to the next, round a corner; from above it begins below the name. */
  private drawLine(from: Node, to: Node, isLit: boolean) {
    const [x1, y1] = [from.x + PLACE_WIDTH / 2, from.y + (to.y > from.y ? PLACE_HEIGHT - 6 : HEAD / 2)];
    const [x2, y2] = [to.x + PLACE_WIDTH / 2, to.y + HEAD / 2];
    const [color, alpha] = isLit ? [BRIGHT, 1] : [FAINT, 0.4];
    const { graphics } = this.lines;
    const reach = (LINE / 2) * Math.sign(x2 - x1);
    graphics.line(x1, y1, x1, y2, color, LINE, alpha);
    graphics.line(x1 - reach, y2, x2, y2, color, LINE, alpha);
  }
}

/** A place of the bracket, with whoever holds it. */
class Place extends Node {
  readonly head = this.addChild(new RoleHead());
  private readonly ring = this.addChildAt(new Node(), 0);
  private readonly texts = this.addChildAt(new Node(), 1).setPos(0, HEAD - 2);
  private readonly nameText = this.addText({ fontSize: 18, color: '#e8e0cc', raw: true });
  private readonly power = this.addText({ fontSize: 15, color: '#c9b98f', y: 22 });
  private readonly stamp = this.addChild(new Label('败'));
  private readonly play = this.addChild(new Button('client/com/common/c_btn_huifang.png'));

  private rank: RankNum | undefined;

  constructor() {
    super();
    this.setSize(PLACE_WIDTH, PLACE_HEIGHT);
    const left = (PLACE_WIDTH - HEAD) / 2;
    this.ring.graphics
      .circle(PLACE_WIDTH / 2, HEAD / 2, HEAD * 0.4, '#2f2a26')
      .circle(PLACE_WIDTH / 2, HEAD / 2, HEAD * 0.34, '#514a42');
    this.head
      .setSize(160, 160)
      .setScale(HEAD / 160)
      .setPos(left, 0);
    const look = { font: Global.font2, fontSize: 34, color: '#e9e7dd', stroke: 4, strokeColor: '#8c3a36' };
    set(this.stamp, look, { x: left + HEAD - 26, y: -8, mouseEnabled: false });
    this.play
      .setSize(40, 40)
      .setPos(left + HEAD - 12, 20)
      .addScript(new ScaleButton());
  }

  show(role: RoleBase | null, isOut: boolean, replay: (() => void) | undefined) {
    this.head.data = role;
    this.head.visible = role !== null;
    this.texts.visible = role !== null;
    this.nameText.text = role?.name ?? '';
    this.power.text = role ? getLang('战{1}', [role.zhandouli]) : '';
    this.stamp.visible = isOut;
    this.play.visible = replay !== undefined;
    this.play.onClick = replay;
  }

  crown(rank = 0) {
    if (rank) this.rank ??= this.addChild(new RankNum()).setSize(70, 71).setScale(0.6).setPos(24, -6);
    if (!this.rank) return;
    this.rank.visible = rank > 0;
    if (rank) this.rank.setRank(rank);
  }

  private addText(look: Partial<Label>) {
    return this.texts.addChild(set(new Label(), { width: PLACE_WIDTH, align: 'center', fit: true, stroke: 2 }, look));
  }
}
