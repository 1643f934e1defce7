import { getLang } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { RoleHead } from '../role/RoleHead';
import { RankNum } from './RankNum';

const HEIGHT = 96;
const HEAD_SCALE = 0.52;
const TEXT_X = 196;
const GAP = 12;

export interface Ranked {
  /** 0 is no rank. */
  rank: number;
  /** It tells a range of ranks, from `rank` to this. */
  last?: number;
  /** The badge behind the number is that of the player himself. */
  hasOwnBadge?: boolean;
  /** What stands there in place of a rank. */
  unranked?: string;
  /** Nobody holds the rank if there is none. */
  role?: RoleBase | null;
  /** Tells the server where a player was tapped. */
  queryType?: number;
  /** In place of the player's own, as for clans. */
  name?: string;
  nameColor?: string;
  /** His server or clan, below the name. */
  server?: string;
  /** Numbers are written in short. */
  value?: number | string;
  /** Stands above the value. */
  title?: string;
  /** The picture behind it, in place of that of the others. */
  ground?: string;
}

/**
 * A line of a ranking: rank, head, name, server and value. With `isOwn` it is the bar that tells the player's own rank.
 * As the cell of a list it needs a width and nothing else:
 *
 *     list.renderHandler = (row: RankRow, _, { rank, roleBase, svrName, value }: BoardRankEntry) =>
 *       row.show({ rank, role: roleBase, server: svrName, value, title: '战力' });
 */
export class RankRow extends Node {
  private readonly ground = this.addChild(new Image());
  private readonly rank = this.addChild(new RankNum());
  private readonly head = this.addChild(new RoleHead());
  private readonly nameText = this.addText({ fontSize: 24, raw: true });
  private readonly server = this.addText({ fontSize: 20, raw: true });
  private readonly title = this.addText({ fontSize: 18, align: 'right' });
  /** The server may put words before a number, which must not be cut. */
  private readonly value = this.addText({ fontSize: 26, align: 'right', fit: 'whole' });
  private isOwnRow = false;
  private textColor = '';

  constructor() {
    super();
    set(this.ground, { sizeGrid: '24,24,24,24', left: 0, right: 0, top: 0, bottom: 0 });
    this.rank
      .setSize(70, 71)
      .setAnchor(0.5)
      .setPos(54, HEIGHT / 2);
    this.head.setSize(160, 160).setScale(HEAD_SCALE).setPos(100, 6);
    this.setSize(640, HEIGHT);
    this.isOwn = false;
  }

  get isOwn() {
    return this.isOwnRow;
  }
  set isOwn(isOwn: boolean) {
    this.isOwnRow = isOwn;
    this.ground.skin = `ui/com/common/${isOwn ? 'cm_frame_tips' : 'cm_frame_rongqi3'}.png`;
    this.ground.sizeGrid = isOwn ? '36,48,41,44' : '24,24,24,24';
    const [text, faint, value] = isOwn ? ['#e8d6a4', '#a39a88', '#f0d9a0'] : ['#5f5c56', '#8a8478', '#6b4a2b'];
    this.rank.bareColor = text;
    this.textColor = text;
    this.value.color = value;
    for (const label of [this.server, this.title]) label.color = faint;
  }

  show({ rank, last, role = null, name = role?.name, nameColor = this.textColor, ...rest }: Ranked) {
    const { unranked = '未上榜', hasOwnBadge = false, queryType = 0 } = rest;
    const { server = '', value = '', title = '', ground } = rest;
    const hasSecondLine = server !== '';
    if (ground) this.ground.skin = ground;
    set(this.rank, { bareText: unranked, isOwn: hasOwnBadge });
    this.rank.setRank(rank, last);
    // Words are wider than medals.
    this.rank.setScale(rank ? 1 : 0.8);
    set(this.head, { data: role, queryType });
    this.head.visible = role !== null;
    set(this.nameText, { text: name ?? getLang('虚位以待'), color: nameColor, y: hasSecondLine ? 18 : 34 });
    set(this.server, { text: server, y: 52 });
    set(this.title, { text: title, y: 18 });
    set(this.value, { text: typeof value === 'number' ? txtNum(value) : value, y: title ? 44 : 32 });
    this.placeValue(typeof value === 'string');
  }

  /** Words before a number may take what the name and the server leave. */
  private placeValue(hasWords: boolean) {
    const { title, value, nameText, server } = this;
    const end = title.x + title.width;
    const free = hasWords ? end - GAP - TEXT_X - Math.max(nameText.layout.width, server.layout.width) : 0;
    const width = Math.max(title.width, free);
    set(value, { x: end - width, width });
  }

  protected override onSized() {
    const valueWidth = this.width * 0.28;
    const valueX = this.width - valueWidth - 24;
    for (const label of [this.title, this.value]) set(label, { x: valueX, width: valueWidth });
    for (const label of [this.nameText, this.server]) set(label, { x: TEXT_X, width: valueX - TEXT_X - GAP });
  }

  private addText(look: Partial<Label>) {
    return this.addChild(set(new Label(), { fit: true }, look));
  }
}
