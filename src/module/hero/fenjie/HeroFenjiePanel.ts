import { setListCenterWidth } from '../../../core/display/list';
import { getLang, once, panel, panels, register } from '../../../core/screen';
import { esc, font } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { HeroData } from '../../../data/HeroData';
import { set } from '../../../engine/set';
import { Button, HtmlText } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { GridList } from '../../comp/grid/GridList';
import { isPast } from '../HeroPage';

/** Of the list, and how wide it is with so many. */
const COLUMNS = 4;
const WIDTH = 500;

/** Takes a hero back to level 1 for all that his levels have cost. */
export class HeroFenjiePanel extends panel({
  scene: 'ui/panel/hero/fenjie/HeroFenjiePanel.scene',
  res: ['ui/com/common.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { txtDesc: HtmlText, gridList: GridList, btnOK: Button, btnNo: Button },
}) {
  private heroUuid = '';
  private items: readonly ItemData[] = [];

  GC_HERO_CHONGSHENG_QUERY(heroUuid: string, items: ItemData[]) {
    if (isPast(heroUuid)) return 'not yet';
    this.heroUuid = heroUuid;
    this.items = [...items].sort(BagModel.itemSort);
  }

  GC_HERO_CHONGSHENG(_heroUuid: string, items: ItemData[]) {
    panels.CommonRewardPanel.show(items);
    this.closeWithAnswer();
  }

  protected override init() {
    const { txtDesc, btnOK, btnNo } = this.ui;
    set(txtDesc, { fontSize: 20, color: '#5f5f5f', align: 'center' });
    once(btnOK, () => MsgSender.CG_HERO_CHONGSHENG(this.heroUuid), 'GC_HERO_CHONGSHENG');
    btnNo.onClick = () => this.close();
  }

  protected override draw() {
    const { txtDesc, gridList } = this.ui;
    const name = HeroData.getHeroByUuid(this.heroUuid)?.name ?? '';
    txtDesc.html = getLang('{1}重生至1级，星级保留，100%返还升级突破消耗', [font(esc(name), '#377465')]);
    gridList.data = this.items;
    setListCenterWidth(gridList.list, COLUMNS, WIDTH);
  }
}

register({ HeroFenjiePanel });
