import { askOnce } from '../../core/askOnce';
import { all, getLang, panel, register, rows } from '../../core/screen';
import { esc, font, getStamp } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import { TextInput } from '../../engine/text/TextInput';
import { timers } from '../../engine/timers';
import { Button, CheckBox } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { XmwarMemberInfo } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { XmWarBfSelItem } from './XmWarBfSelItem';
import { teamKey } from './XmWarState';

/** When the teams that are to revive do so, in ms. */
export const revivals = (members: readonly XmwarMemberInfo[]): ReadonlyMap<string, number> =>
  new Map(members.map((member) => [teamKey(member), getStamp(member.cd)]));

/** The clan's teams, one of which is to defend a city. */
export class XmWarBfSelPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/map/XmWarBfSelPanel.scene',
  res: ['ui/com/xmwar.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    input: TextInput,
    list: rows(XmWarBfSelItem),
    ckbFree: CheckBox,
    ...all(Button, 'btnFind', 'btnReset', 'btnOK'),
  },
}) {
  private city = 0;
  private members: readonly XmwarMemberInfo[] = [];
  private reviveEnds: ReadonlyMap<string, number> = new Map();
  private search = '';
  private selected: string | undefined;

  show(city: number) {
    this.city = city;
    MsgSender.CG_XMWAR_MEMBER_QUERY();
  }

  GC_XMWAR_MEMBER_QUERY(members: readonly XmwarMemberInfo[]) {
    this.members = members.filter(({ cityID }) => cityID !== this.city);
    this.reviveEnds = revivals(members);
    timers.clear(this, this.askAnew);
    const next = Math.min(...[...this.reviveEnds.values()].filter((end) => end > 0));
    if (Number.isFinite(next)) timers.once(next - Date.now(), this, this.askAnew);
  }

  protected override init() {
    const { ui } = this;
    set(ui.input, { maxChars: 40, prompt: '请输入玩家名字' });
    ui.list.renderHandler = (row: XmWarBfSelItem, _index, member: XmwarMemberInfo) => {
      const key = teamKey(member);
      row.setData(member, this.reviveEnds.get(key) ?? -1, key === this.selected);
      row.onClick = () => {
        this.selected = key;
        this.redraw();
      };
    };
    PanelLinks.bind(ui, {
      btnFind: () => this.lookFor(ui.input.text),
      btnReset: () => {
        ui.input.text = '';
        this.lookFor('');
      },
      btnOK: () => this.choose(),
    });
    ui.ckbFree.on('change', () => this.redraw());
  }

  protected override draw() {
    this.ui.list.array = this.shown;
  }

  protected override onClose() {
    timers.clearAll(this);
    this.search = '';
    this.selected = undefined;
    this.ui.list.scrollValue = 0;
  }

  private get shown() {
    const powerOf = ({ roleBase }: XmwarMemberInfo) => roleBase?.zhandouli ?? 0;
    return this.members
      .filter(({ cityID, roleBase }) => {
        const isFree = !this.ui.ckbFree.selected || !cityID;
        return isFree && (roleBase?.name ?? '').includes(this.search);
      })
      .sort((one, other) => powerOf(other) - powerOf(one));
  }

  private readonly askAnew = () => {
    if (this.isOpen) this.show(this.city);
  };

  private lookFor(name: string) {
    this.search = name;
    this.redraw();
  }

  private choose() {
    const member = this.shown.find((each) => teamKey(each) === this.selected);
    if (!member) return FloatTip.add('请先选择队伍');
    const { uuid, teamIndex, cityID, cityName, roleBase } = member;
    const send = () => {
      MsgSender.CG_XMWAR_MEMBER_ON(uuid, teamIndex, this.city);
      this.close();
    };
    if (!cityID) return send();
    const names = [font(esc(roleBase?.name ?? ''), '#4f6c91'), font(esc(cityName), '#508769')];
    const question = getLang('确定启用{1}的布防队伍？<br/>(当前队伍布防在{2})', names);
    askOnce('call a team away from another city', question, send);
  }
}

register({ XmWarBfSelPanel });
