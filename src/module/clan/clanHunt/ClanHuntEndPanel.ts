import { all, controlsIn, getLang, panel, register } from '../../../core/screen';
import { addZero, txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { AtkMemberInfo, AtkUnionInfo } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { drawHuntClan, huntClanControls } from './drawHuntClan';

type Result = Messages['GC_UNION_HUNT_RESULT'];

const DAY = 86_400;

const looks = [
  { ground: 'p_sbdi', word: 'p_image_sb', top: 'ccdf_frame_jieguo2', color: '#daeaf0' },
  { ground: 'p_sldi', word: 'p_image_sl', top: 'ccdf_frame_jieguo', color: '#efdaa1' },
];

const memberControls = { head: RoleHead, imgNobody: Node, ...all(Label, 'txtServer', 'txtName', 'txtHurt') };

function dayOf(stamp: number) {
  const date = new Date(stamp * 1000);
  return [date.getFullYear(), addZero(date.getMonth() + 1), addZero(date.getDate())].join('/');
}

/** How a hunt has ended for the clan, and who of it has struck hardest. */
export class ClanHuntEndPanel extends panel({
  scene: 'ui/panel/clan/clanHunt/ClanHuntEndPanel.scene',
  res: ['ui/com/clanHunt.atlas', 'ui/cn/clanHunt.atlas', 'ui/com/clan.atlas'],
  name: 'clanHuntEndPanel',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Image, 'imgBg', 'imgWord', 'imgTop'),
    ...all(Label, 'txtTop', 'txtDate', 'txtNobody'),
    ...all(memberControls, 'best0', 'best1', 'best2'),
    ...all(huntClanControls, 'boxOwn', 'boxOther'),
  },
}) {
  private result: Result | undefined;

  override open(result: Result) {
    this.result = result;
    super.open();
  }

  protected override draw() {
    const { ui, result } = this;
    if (!result) return;
    const [time, own, other, members, , isWin] = result;
    const { ground, word, top, color } = looks[isWin ? 1 : 0];
    ui.imgBg.skin = `ui/com/clanHunt/${ground}.png`;
    ui.imgWord.skin = `ui/cn/clanHunt/${word}.png`;
    ui.imgTop.skin = `ui/com/clanHunt/${top}.png`;
    ui.txtTop.color = color;
    ui.txtDate.text = `${dayOf(time)}-${dayOf(time + DAY)}`;
    const caption = getLang('总伤害：');
    drawHuntClan(ui.boxOwn, own, caption);
    ui.boxOther.visible = other !== null;
    ui.txtNobody.visible = other === null;
    if (other) drawHuntClan(ui.boxOther, other, caption);
    [ui.best0, ui.best1, ui.best2].forEach((box, index) => {
      drawMember(box, members[index], own);
    });
  }
}

function drawMember(box: Node, member: AtkMemberInfo | undefined, { svrName }: AtkUnionInfo) {
  const ui = controlsIn(box, memberControls);
  ui.head.data = member?.roleBase ?? null;
  ui.head.visible = member !== undefined;
  ui.imgNobody.visible = !member;
  ui.txtServer.text = member ? `[${svrName}]` : '';
  set(ui.txtName, { raw: true, fit: true, text: member?.roleBase.name ?? getLang('虚位以待') });
  ui.txtHurt.text = member ? `${getLang('总伤害:')}${txtNum(member.hurt)}` : '';
}

register({ ClanHuntEndPanel });
