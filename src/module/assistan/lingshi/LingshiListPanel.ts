import { growRows } from '../../../core/display/list';
import { all, panel, panels, register, rows } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { BagModel } from '../../../data/BagModel';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TutengInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { LingshiData } from './LingshiData';
import { LingshiListItem } from './LingshiListItem';

/** The spirits' tab of the furnace, and their goods in the shop of the assistants. */
const SPIRITS = 3;

/** The rows stand left and right by turns. */
const ROW_X = [75, 275];

/** All spirits: those that assist the player, and those that he can wake. */
export class LingshiListPanel extends panel(
  {
    scene: 'ui/panel/assistan/lingshi/LingshiListPanel.scene',
    res: ['ui/com/assistan/lingshi.atlas'],
    name: 'lingshiList',
    controls: { list: rows(LingshiListItem), ...all(Button, 'btnAttr', 'btnShop', 'btnConvert', 'btnRule') },
  },
  SubPanel,
) {
  private isEntering = false;

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (cell: LingshiListItem, index, entry: TutengInfo) => {
      cell.x = ROW_X[index % 2];
      cell.show(entry);
    };
    this.redrawOn(() => BagModel.version + LingshiData.version);
    PanelLinks.bind(this.ui, {
      btnAttr: () => MsgSender.CG_TUTENG_SUMMON_ATTR(),
      btnShop: () => panels.StovePetShopPanel.show(SPIRITS),
      btnConvert: () => panels.StovePanel.show(SPIRITS),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE717),
    });
  }

  protected override onShow() {
    this.isEntering = true;
  }

  protected override draw() {
    const { list } = this.ui;
    list.array = LingshiData.list;
    if (this.isEntering) growRows(list);
    this.isEntering = false;
  }
}

register({ LingshiListPanel });
