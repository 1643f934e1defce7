import { setBarWidth } from '../../../core/display/bar';
import { Global } from '../../../core/Global';
import { all, getLang, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { AtkMemberInfo } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { type pairsOf, shareOf } from './huntRules';

const BAR_WIDTH = 143;
const MEDALS = 3;

/** Two hunters of the same rank, and how hard each has struck. */
export class ClanHuntMemItem extends widget({
  scene: 'ui/panel/clan/clanHunt/ClanHuntMemItem.scene',
  controls: {
    ...all(Node, 'imgBg', 'imgMe', 'imgNobody1', 'imgNobody2'),
    ...all(RoleHead, 'head1', 'head2'),
    ...all(Label, 'txtName1', 'txtName2', 'txtHurt1', 'txtHurt2', 'txtRank'),
    ...all(Image, 'imgBar1', 'imgBar2', 'imgRank'),
  },
}) {
  private pair: ReturnType<typeof pairsOf>[number] | undefined;
  private most = 0;
  private isOwn = false;

  /** Bars are as long as what each has done of `most`. */
  setData(pair: ReturnType<typeof pairsOf>[number], most: number, isOwn = false) {
    this.pair = pair;
    this.most = most;
    this.isOwn = isOwn;
    this.redraw();
  }

  protected override draw() {
    const { ui, pair, isOwn } = this;
    if (!pair) return;
    const { own, other, rank } = pair;
    this.drawSide(own, ui.head1, ui.imgNobody1, ui.txtName1, ui.txtHurt1, ui.imgBar1);
    this.drawSide(other, ui.head2, ui.imgNobody2, ui.txtName2, ui.txtHurt2, ui.imgBar2);
    ui.imgBg.visible = !isOwn;
    ui.imgMe.visible = !isOwn && own !== undefined && own.roleBase.uuid === RoleData.data?.uuid;
    const hasMedal = rank >= 1 && rank <= MEDALS;
    ui.imgRank.skin = rank > 0 ? `ui/com/clanHunt/p_icon_${hasMedal ? rank : MEDALS + 1}.png` : '';
    const text = rank > 0 ? String(rank) : getLang('未上榜');
    set(ui.txtRank, { visible: !hasMedal, font: rank > 0 ? Global.font2 : '', text });
  }

  private drawSide(
    member: AtkMemberInfo | undefined,
    head: RoleHead,
    nobody: Node,
    name: Label,
    hurt: Label,
    bar: Image,
  ) {
    head.data = member?.roleBase ?? null;
    head.visible = member !== undefined;
    nobody.visible = !member;
    set(name, { raw: true, fit: true, text: member?.roleBase.name ?? getLang('虚位以待') });
    hurt.text = member ? txtNum(member.hurt) : '';
    setBarWidth(bar, BAR_WIDTH * shareOf(member?.hurt ?? 0, this.most));
    bar.visible = Boolean(member?.hurt);
  }
}
