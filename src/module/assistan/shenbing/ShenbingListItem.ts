import { Area, all, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShenbingGroupInfo } from '../../../net/wire/records';
import { ShenbingItem } from './ShenbingItem';
import { paleColor } from './shenbingRules';

const COLUMNS = [16, 369];
const CARD_GAP = 20;
/** From the top of the last line of cards to the end of the group. */
const LAST_LINE = 180;

/** About how high a group is; it tells exactly once it is drawn. */
export const groupHeight = ({ shenBingList }: ShenbingGroupInfo) =>
  72 + LAST_LINE * Math.ceil(shenBingList.length / COLUMNS.length);

/** A group of weapons that share a skill. */
export class ShenbingListItem extends widget({
  scene: 'ui/panel/assistan/shenbing/ShenbingListItem.scene',
  controls: { imgTitle: Image, ...all(Label, 'txtName', 'txtCount'), btnSkill: Button, boxCards: Area },
}) {
  private group: ShenbingGroupInfo | undefined;
  private readonly cards: ShenbingItem[] = [];

  show(group: ShenbingGroupInfo) {
    this.group = group;
    this.redraw();
  }

  protected override init() {
    this.ui.btnSkill.onClick = () => this.group && MsgSender.CG_SHENBING_SKILL_DETAIL_QUERY(this.group.skillGroupID);
  }

  protected override draw() {
    const { group, cards, ui } = this;
    if (!group) return;
    const { name, color, curCnt, maxCnt, shenBingList } = group;
    ui.imgTitle.skin = `ui/com/assistan/shenbing/frame_gongmingdi${color}.png`;
    set(ui.txtName, { text: name, color: paleColor(color) });
    set(ui.txtCount, { text: `（${curCnt}/${maxCnt}）`, x: ui.txtName.x + ui.txtName.textWidth });
    while (cards.length < shenBingList.length) cards.push(ui.boxCards.addChild(new ShenbingItem()));
    let lastY = 0;
    cards.forEach((card, index) => {
      const y = (card.height + CARD_GAP) * Math.floor(index / COLUMNS.length);
      card.setPos(COLUMNS[index % COLUMNS.length], y);
      card.show(shenBingList[index]);
      if (index < shenBingList.length) lastY = y;
    });
    this.height = ui.boxCards.y + lastY + LAST_LINE;
  }
}
