import { all, getLang, once, panel, register } from '../../core/screen';
import { font } from '../../core/text';
import { frame } from '../../engine/frame';
import { Button, HtmlText, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple } from '../../net/wire/records';
import { HeroHeadList } from '../comp/head/HeroHeadList';
import { heroOf } from '../comp/head/headLook';
import { DrawType, ONE, ripeness } from './drawRules';

const GREEN = '#48765f';
const REST_MS = 2000;

const IMMORTALS = 4;
const DEMONS = 5;

/** Draws a hero of the highest quality for the points of other draws. */
export class DrawCardScorePanel extends panel({
  scene: 'ui/panel/drawCard/DrawCardScorePanel.scene',
  res: ['ui/com/drawCard.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(HeroHeadList, 'list4', 'list5', 'list1'),
    ...all(HtmlText, 'txtCost', 'txtLock'),
    txtScore: Label,
    imgScore: Image,
    btnDraw: Button,
  },
}) {
  private heroes: readonly HeroSimple[] = [];
  private jifen = 0;
  private maxJifen = 0;
  private curCharge = 0;
  private needCharge = 0;
  private lastTime = Number.NEGATIVE_INFINITY;

  GC_DRAWCARD_HUANLING_QUERY(
    heroes: readonly HeroSimple[],
    jifen: number,
    maxJifen: number,
    curCharge: number,
    needCharge: number,
  ) {
    const sorted = [...heroes].sort((a, b) => b.colorBiaoQian - a.colorBiaoQian || a.id - b.id);
    this.heroes = sorted;
    this.jifen = jifen;
    this.maxJifen = maxJifen;
    this.curCharge = curCharge;
    this.needCharge = needCharge;
  }

  /** The draw has taken its points. */
  override onRefresh() {
    MsgSender.CG_DRAWCARD_HUANLING_QUERY();
  }

  protected override init() {
    const { list4, list5, list1, btnDraw } = this.ui;
    for (const list of [list4, list5, list1]) {
      list.marksOf = (entry) => ({ text: '', heart: heroOf(entry).colorBiaoQian !== 0 });
      list.onTap = (entry) => {
        const { id, star, lv } = heroOf(entry);
        MsgSender.CG_HERO_VIEW(id, star, lv);
      };
    }
    once(btnDraw, () => this.tryDraw(), 'GC_DRAWCARD_DRAW_LIST');
  }

  protected override draw() {
    const { ui, heroes, jifen, maxJifen, curCharge, needCharge } = this;
    const isOpen = curCharge >= needCharge;
    ui.list4.dataSource = heroes.filter(({ camp }) => camp === IMMORTALS);
    ui.list5.dataSource = heroes.filter(({ camp }) => camp === DEMONS);
    ui.list1.dataSource = heroes.filter(({ camp }) => camp !== IMMORTALS && camp !== DEMONS);
    const quality = font(getLang('绝'), GREEN);
    ui.txtCost.html = getLang('消耗{1}点积分进行召唤，必出{2}英雄', [font(maxJifen, GREEN), quality]);
    const charges = [font(curCharge, GREEN), font(needCharge, GREEN)];
    ui.txtLock.html = isOpen ? '' : getLang('累充达到{1}/{2}元解锁', charges);
    ui.btnDraw.disabled = !isOpen;
    ui.txtScore.text = `${jifen}/${maxJifen}`;
    ui.imgScore.skin = `ui/com/drawCard/jfzh_image_tao${ripeness(jifen, maxJifen)}.png`;
  }

  /** Too few points are the server's to refuse: the next tap need not wait then. */
  private tryDraw() {
    if (frame.now - this.lastTime < REST_MS) return;
    if (this.jifen >= this.maxJifen) this.lastTime = frame.now;
    MsgSender.CG_DRAWCARD_DRAW(DrawType.DRAW_TYPE2, ONE, 1);
  }
}

register({ DrawCardScorePanel });
