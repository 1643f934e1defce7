import { SAINTS, urlCamp } from '../../../core/Skins';
import { Area, getLang, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { CombatBackupBase, HeroSimple } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { HeroStars } from '../../comp/star/HeroStars';

const SCALE = 0.6;

/** The place of a hero who helps, with him in it. */
export class ZhuZhenRoleItem extends widget({
  scene: 'ui/panel/hero/zhuZhen/ZhuZhenRoleItem.scene',
  controls: {
    boxRole: Area,
    stars: HeroStars,
    imgLock: Node,
    imgAdd: Area,
    txtTip: Label,
    boxSaint: Node,
    imgCamp: Image,
    txtFaxiang: Label,
  },
}) {
  private number = 1;
  private cond: CombatBackupBase | undefined;
  private hero: HeroSimple | undefined;
  private readonly figure = new FigureView();

  /** `cond` tells when the place opens. */
  show(number: number, cond: CombatBackupBase | undefined, hero: HeroSimple | undefined) {
    this.number = number;
    this.cond = cond;
    this.hero = hero;
    this.redraw();
  }

  protected override init() {
    this.ui.boxRole.addChild(this.figure).setScale(SCALE);
  }

  protected override draw() {
    const { ui, number, cond } = this;
    const isOpen = cond?.isOpen === 1;
    const hero = isOpen ? this.hero : undefined;
    ui.imgLock.visible = !isOpen;
    ui.imgAdd.visible = isOpen && !hero;
    if (isOpen) ui.txtTip.text = getLang('第{1}位出战', [number]);
    else ui.txtTip.text = cond ? getLang('开服{1}天且{2}级解锁', [cond.openDay, cond.lv]) : '';
    this.figure.show(hero ? { body: hero.body } : null);
    set(ui.stars, { visible: hero !== undefined, data: hero?.star ?? 0 });
    ui.boxSaint.visible = hero?.camp === SAINTS;
    if (!hero) return;
    ui.imgCamp.skin = urlCamp(hero.camp);
    ui.txtFaxiang.text = hero.faXiangLv;
  }
}
