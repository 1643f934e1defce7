import { all, controlsIn, panel, register, rows } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { HeroData } from '../../../data/HeroData';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSkinInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { SkinCard } from './SkinCard';
import { coreHeroes, skinOrder } from './skinRules';

const BAG = 1;
/** The cards of the right column stand lower. */
const LOWER = 80;

const cellParts = { card: SkinCard };

/** All skins, those that the player has and those that he could have. */
export class SkinBagPanel extends panel({
  scene: 'ui/panel/hero/skin/SkinBagPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/skin.atlas', 'ui/cn/hero/skin.atlas'],
  full: true,
  loading: true,
  controls: { list: rows(cellParts), ...all(Button, 'btnAttr', 'btnHelp', 'btnBack') },
}) {
  private datas: readonly HeroSkinInfo[] = [];

  /** Opens with the answer. */
  show() {
    MsgSender.CG_HERO_SKIN_LIST_QUERY(BAG);
  }

  GC_HERO_SKIN_LIST_QUERY(_target: number, list: readonly HeroSkinInfo[]) {
    this.datas = [...list].sort(skinOrder);
  }

  /** One of the skins is not what it was. */
  change(info: HeroSkinInfo) {
    this.datas = this.datas.map((skin) => (skin.skinID === info.skinID ? info : skin));
    this.redraw();
  }

  override onRefresh() {
    MsgSender.CG_HERO_SKIN_LIST_QUERY(BAG);
  }

  protected override init() {
    const { ui } = this;
    ui.list.renderHandler = (cell, index, info) => {
      const { card } = controlsIn(cell, cellParts);
      card.y = index % 2 ? LOWER : 0;
      card.setBag(true);
      card.setData(info as HeroSkinInfo, coreHeroes().length ? 1 : 0);
    };
    PanelLinks.bind(ui, {
      btnAttr: () => MsgSender.CG_HERO_SKIN_LIST_ATTR_QUERY(),
      btnHelp: PanelLinks.toRules(HelpType.HELP_TYPE162),
      btnBack: () => this.close(),
    });
    this.redrawOn(() => HeroData.version);
  }

  protected override draw() {
    this.ui.list.array = this.datas;
  }
}

register({ SkinBagPanel });
