import { Global } from '../../../core/Global';
import { Area, panel, panels, register, several } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { RowList } from '../../../engine/controls/RowList';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShenbingGroupInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { ShenbingData } from './ShenbingData';
import { groupHeight, ShenbingListItem } from './ShenbingListItem';
import { grades } from './shenbingRules';

/** All weapons of a grade, by their groups. */
export class ShenbingListPanel extends panel(
  {
    scene: 'ui/panel/assistan/shenbing/ShenbingListPanel.scene',
    res: [
      'ui/com/assistan/shenbing.atlas',
      'ui/cn/assistan/shenbing.atlas',
      'ui/panel/assistan/shenbing/ShenbingListItem.scene',
      'ui/panel/assistan/shenbing/ShenbingItem.scene',
    ],
    name: 'shenbingList',
    controls: { txtTitle: Label, tab: several(grades.length, Tab), boxList: Area, btnAttr: Button, btnRule: Button },
  },
  SubPanel,
) {
  /** The group that comes into view with the next drawing. */
  private groupID: number | undefined;
  private tabs!: TabHost;
  private readonly list = new RowList<ShenbingGroupInfo>({
    make: () => new ShenbingListItem(),
    heightOf: groupHeight,
    show: (row, group) => (row as ShenbingListItem).show(group),
  });

  /** Shows a group, wherever the player is. */
  scrollToShenbing(groupID: number, color: number) {
    this.groupID = groupID;
    MsgSender.CG_SHENBING_LIST(color);
  }

  /** Whoever has fetched the fragments that he lacked finds them counted. */
  override onRefresh() {
    MsgSender.CG_SHENBING_LIST(ShenbingData.color);
  }

  protected override init() {
    const { txtTitle, tab, boxList } = this.ui;
    txtTitle.font = Global.font2;
    set(boxList.addChild(this.list), { left: 0, right: 0, top: 0, bottom: 0 });
    const rows = grades.map((color, grade) => ({
      ask: () => MsgSender.CG_SHENBING_LIST(color),
      red: () => ShenbingData.isRed('list', grade),
    }));
    this.tabs = new TabHost(tab, { rows, look: 'strip' });
    this.redrawOn(() => ShenbingData.version);
    PanelLinks.bind(this.ui, {
      btnAttr: () => MsgSender.CG_SHENBING_ATTR_ALL_QUERY(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE163),
    });
  }

  /** Weapons are woken and raised from here. */
  protected override onShow() {
    panels.ShenbingActDialog.prepare();
  }

  protected override draw() {
    const { list, groupID } = this;
    const { groups, color } = ShenbingData;
    this.tabs.show(grades.indexOf(color));
    if (list.entries !== groups) list.entries = groups;
    this.groupID = undefined;
    const wanted = groups.find(({ skillGroupID }) => skillGroupID === groupID);
    if (wanted) list.scrollTo(wanted);
  }
}

register({ ShenbingListPanel });
