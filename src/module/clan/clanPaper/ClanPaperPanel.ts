import { Area, all, getLang, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { toClockDate } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { RoleBase } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';

const IN_WORDS = 8;
const UNION_WAR = 1;

/** What was of note in the clan: who has done most, how its fights went, and what there is to do today. */
export class ClanPaperPanel extends panel({
  scene: 'ui/panel/clan/clanPaper/ClanPaperPanel.scene',
  res: ['ui/cn/clan.atlas', 'ui/com/clan/paper.atlas'],
  name: 'clanPaperPanel',
  mask: 0.1,
  full: true,
  dialog: true,
  loading: true,
  controls: {
    ...all(Label, 'txtEditor', 'txtDate', 'txtStar', 'txtPoints', 'txtTitle', 'txtPlayer', 'txtDesc'),
    ...all(HtmlText, 'txtReport1', 'txtReport2', 'txtGossip1', 'txtGossip2', 'txtEvent'),
    ...all(FigureView, 'star', 'player'),
    imgPicture: Image,
    ...all(Area, 'boxPaper', 'boxEvent'),
  },
}) {
  private fields: Messages['GC_UNION_DAILY_LOG'] | undefined;

  GC_UNION_DAILY_LOG(...fields: Messages['GC_UNION_DAILY_LOG']) {
    this.fields = fields;
  }

  protected override init() {
    // The star's companion stands on the left, that of the other player on the right.
    this.ui.star.scaleX *= -1;
    this.onClick = () => this.close();
    this.ui.boxPaper.onClick = (press) => press.stop();
    this.ui.boxEvent.onClick = (press) => {
      press.stop();
      const isWar = this.fields?.[6] === UNION_WAR;
      MsgSender.CG_PANEL_OPEN(isWar ? PanelId.PANEL_ID_2232 : PanelId.PANEL_ID_2241, '');
    };
  }

  protected override draw() {
    const { ui, fields } = this;
    if (!fields) return;
    const [player, star, gossip, reports, date, editor, event] = fields;
    set(ui.txtEditor, { raw: true, fit: true, text: editor });
    ui.txtDate.text = toClockDate(date, IN_WORDS);
    [ui.txtReport1, ui.txtReport2].forEach((text, index) => {
      text.html = reports[index]?.desc ?? '';
    });
    [ui.txtGossip1, ui.txtGossip2].forEach((text, index) => {
      text.html = gossip[index]?.desc ?? '';
    });
    ui.txtPoints.text = star ? getLang('昨日贡献：') + star.liveness : '';
    showRole(star?.role, ui.txtStar, ui.star);
    showRole(player?.role, ui.txtPlayer, ui.player);
    ui.txtTitle.text = player?.title ?? '门派试炼';
    ui.txtDesc.text = player?.desc ?? '';
    ui.imgPicture.skin = player ? `res/image/com/clan/paper/${player.type}.png` : '';
    ui.boxEvent.visible = event > 0;
    const name = getLang(event === UNION_WAR ? '门派争锋' : '盘丝竞猎');
    ui.txtEvent.html = `${getLang('今日开启【{1}】', [name])}<br/><u>${getLang('前往参与')}</u>`;
  }
}

function showRole(role: RoleBase | undefined, name: Label, figure: FigureView) {
  set(name, { raw: true, fit: true, text: role?.name ?? getLang('虚位以待') });
  figure.show(role ? { body: role.body, mirrored: figure.scaleX < 0, companion: role.tuTengBody } : null);
}

register({ ClanPaperPanel });
