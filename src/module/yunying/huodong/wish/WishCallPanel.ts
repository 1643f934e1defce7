import { showStrip } from '../../../../core/Countdown';
import { all, getLang, once, panel, panels, register } from '../../../../core/screen';
import { BagModel } from '../../../../data/BagModel';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { DrawHeroInfo, DrawResult, ItemData, WishHeroInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { DrawButton } from '../../../comp/draw/DrawButton';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { GridList } from '../../../comp/grid/GridList';
import { showCentred } from '../../../comp/grid/showCentred';
import { ItemNum } from '../../../comp/item/ItemNum';
import { FigureView } from '../../../comp/role/FigureView';
import type { Again } from '../../../popup/CommonRewardPanel';

interface Wished {
  items: readonly ItemData[];
  hero: DrawResult | null;
}

/** Draws heroes, the one wished for among them. */
export class WishCallPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/wish/WishCallPanel.scene',
    controls: {
      ...all(Label, 'txtTitle', 'txtTime', 'txtName', 'txtLeft', 'txtDesc', 'txtNote'),
      ...all(Button, 'btnRules', 'btnPreview', 'btnChange', 'btnView'),
      ...all(DrawButton, 'btnOne', 'btnTen'),
      ...all(FigureView, 'figure', 'small'),
      boxName: Node,
      imgCamp: Image,
      items: GridList,
      numCost: ItemNum,
    },
  },
  ActivityPage<DrawHeroInfo>,
) {
  private count = 1;
  private readonly run = new DrawRun<Wished>(this, {
    show: (wished, again) => this.showWished(wished, again),
    answer: 'GC_ABS_DRAWHERO_DO',
  });

  GC_ABS_DRAWHERO_QUERY(info: DrawHeroInfo) {
    return this.take(info);
  }

  GC_ABS_DRAWHERO_SELECT_QUERY(absID: number, heroID: number, heroes: readonly WishHeroInfo[]) {
    if (!this.inStage() || !heroes.length) return;
    const offered = heroes.map(({ heroSimple }) => heroSimple);
    panels.WishSelectPanel.show(offered, heroID, (hero) => {
      if (hero) MsgSender.CG_ABS_DRAWHERO_SELECT(absID, hero.id);
    });
  }

  GC_ABS_DRAWHERO_DO(items: readonly ItemData[], hero: DrawResult | null) {
    this.run.take({ items, hero });
  }

  onBtnOne() {
    this.wish(1);
  }

  onBtnTen() {
    this.wish(10);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { ui } = this;
    ui.btnOne.onClick = () => this.onBtnOne();
    ui.btnTen.onClick = () => this.onBtnTen();
    once(ui.btnChange, () => MsgSender.CG_ABS_DRAWHERO_SELECT_QUERY(this.info.absID));
    once(ui.btnPreview, () => MsgSender.CG_ABS_DRAWHERO_SHOWITEM(this.info.absID));
    ui.btnView.onClick = () => {
      const hero = this.info.wishHero?.heroSimple;
      if (hero) MsgSender.CG_HERO_VIEW(hero.id, hero.star, hero.lv);
    };
    ui.numCost.removeBtnAdd();
    this.redrawOn(() => BagModel.version);
  }

  protected override draw() {
    const { ui, info } = this;
    const { showItems, selectList, drawLeftCnt, desc2, useItem1, useItem2, isShowTime } = info;
    const hasTime = isShowTime > 0;
    ui.txtTitle.text = this.tab?.name ?? '';
    ui.txtNote.visible = hasTime;
    showStrip(ui.txtNote, hasTime ? ui.txtNote.text : '');
    this.drawHeader({ time: ui.txtTime, rules: ui.btnRules }, { isTold: hasTime });
    showCentred(ui.items, showItems);
    ui.btnChange.visible = selectList.length > 1;
    ui.txtLeft.text = drawLeftCnt;
    ui.txtDesc.text = desc2;
    ui.numCost.data = useItem1;
    const isRed = BagModel.getCountByID(useItem2.id) >= useItem2.cnt;
    ui.btnOne.show(getLang('召唤一次'), useItem1);
    ui.btnTen.show(getLang('召唤十次'), useItem2, { isRed });
    this.drawHero();
  }

  /** Who has wished for nobody yet sees nobody. */
  private drawHero() {
    const { ui, info } = this;
    const hero = info.wishHero?.heroSimple;
    ui.boxName.visible = hero !== undefined;
    ui.btnView.visible = hero !== undefined;
    ui.figure.show(hero ? { body: hero.body, form: 'large' } : null);
    ui.small.show(hero ? { body: hero.body } : null);
    if (!hero) return;
    ui.imgCamp.skin = `ui/com/common/cm_type${hero.camp}.png`;
    ui.txtName.text = hero.name;
  }

  private wish(count: number) {
    this.run.ask(() => {
      this.count = count;
      MsgSender.CG_ABS_DRAWHERO_DO(this.info.absID, count);
    });
  }

  /** The hero comes first, then all that was won. */
  private showWished({ items, hero }: Wished, act: () => void) {
    const { useItem1, useItem2 } = this.info;
    const again: Again = this.count === 1 ? ['再来一次', useItem1, act] : ['再来十次', useItem2, act];
    const showAll = () => panels.CommonRewardPanel.show(items, () => this.onRefresh(), '', false, again);
    if (hero) panels.HeroTip.open(hero, showAll);
    else showAll();
  }
}

register({ WishCallPanel });
