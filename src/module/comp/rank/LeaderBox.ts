import { all, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';

interface Standing {
  /** 0 is no rank. */
  rank: number;
  /** How far somebody has come. */
  reached: string;
}

interface Leader extends Standing {
  name: string;
}

const NOBODY: Leader = { rank: 100, name: '虚位以待', reached: '--' };

/**
 * Who has come furthest, and how far the player has. The leader's line goes where a ranked player has nobody before him.
 * A tap on it leads to the whole ranking.
 */
export class LeaderBox extends widget({
  scene: 'client/comp/rank/LeaderBox.scene',
  controls: {
    imgBg: Image,
    ...all(Node, 'boxTop', 'boxOwn'),
    ...all(Label, 'txtRank', 'txtName', 'txtReached', 'txtOwn', 'txtOwnRank', 'txtOwnReached'),
  },
}) {
  // How high it is and where the player's own line stands, with the leader's and without it. Set them before `show`.

  tall = { height: 124, ownY: 80 };
  low = { height: 88, ownY: 42 };

  private leader: Leader | undefined;
  private own: Standing = { rank: 0, reached: '' };

  show(leader: Leader | undefined, own: Standing) {
    this.leader = leader;
    this.own = own;
    this.redraw();
  }

  protected override draw() {
    const { ui, own, leader } = this;
    const isRanked = own.rank > 0;
    const top = leader ?? (isRanked ? undefined : NOBODY);
    const { height, ownY } = top ? this.tall : this.low;
    ui.imgBg.height = height;
    ui.boxOwn.y = ownY;
    ui.boxTop.visible = top !== undefined;
    ui.txtRank.text = top?.rank ?? '';
    set(ui.txtName, { raw: leader !== undefined, text: top?.name ?? '' });
    ui.txtReached.text = top?.reached ?? '';
    ui.txtOwn.text = isRanked ? '我的排名：' : '我的排名：未上榜';
    set(ui.txtOwnRank, { text: isRanked ? String(own.rank) : '', x: ui.txtOwn.x + ui.txtOwn.textWidth });
    ui.txtOwnReached.text = isRanked ? own.reached : '--';
  }
}
