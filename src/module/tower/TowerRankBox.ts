import { getLang } from '../../core/LangManager';
import { all } from '../../core/ui/controls';
import { widget } from '../../core/widget';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import type { PataLastBoardEntry } from '../../net/wire/records';

/** With the leader's line, and without it. */
const tall = { height: 124, ownY: 80 };
const low = { height: 88, ownY: 42 };

const NOBODY = { rank: 100, name: '虚位以待', lv: 0 };

/** Who has climbed highest, and how far the player has come. A tap leads to the whole ranking. */
export class TowerRankBox extends widget({
  scene: 'ui/panel/tower/TowerRankBox.scene',
  controls: {
    imgBg: Image,
    ...all(Node, 'boxTop', 'boxOwn'),
    ...all(Label, 'txtRank', 'txtName', 'txtFloor', 'txtOwn', 'txtOwnRank', 'txtOwnFloor'),
  },
}) {
  private leader: PataLastBoardEntry | undefined;
  private myRank = 0;
  private myFloor = 0;

  show([leader]: readonly PataLastBoardEntry[], myRank: number, myFloor: number) {
    this.leader = leader;
    this.myRank = myRank;
    this.myFloor = myFloor;
    this.redraw();
  }

  protected override draw() {
    const { ui, myRank, myFloor } = this;
    const isRanked = myRank > 0;
    const top = this.leader ?? (isRanked ? undefined : NOBODY);
    const { height, ownY } = top ? tall : low;
    ui.imgBg.height = height;
    ui.boxOwn.y = ownY;
    ui.boxTop.visible = top !== undefined;
    ui.txtRank.text = top?.rank ?? '';
    set(ui.txtName, { raw: this.leader !== undefined, text: top?.name ?? '' });
    ui.txtFloor.text = floorText(top?.lv ?? 0);
    ui.txtOwn.text = isRanked ? '我的排名：' : '我的排名：未上榜';
    set(ui.txtOwnRank, { text: isRanked ? String(myRank) : '', x: ui.txtOwn.x + ui.txtOwn.textWidth });
    ui.txtOwnFloor.text = isRanked ? floorText(myFloor) : '--';
  }
}

const floorText = (floor: number) => (floor ? getLang('{1}层', [floor]) : '--');
