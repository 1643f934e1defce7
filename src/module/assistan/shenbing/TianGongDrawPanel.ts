import { getBitBool } from '../../../core/bits';
import { Area, all, panel, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { ShopId } from '../../../core/tables/ShopId';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { DrawPage, type DrawRules, type DrawState } from '../../comp/draw/DrawPage';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';

/** The first pool has packs and grants a wish. */
const PEERLESS = 1;
const COMMON = 2;
const PACKS = 1;

const pools: Record<number, { title: string; grounds: [string, string]; buttons: [string, string]; red: number }> = {
  [PEERLESS]: {
    title: '绝世神兵',
    grounds: ['ui/com/tianGongDraw/bg_jueshishenbing1.png', 'ui/com/tianGongDraw/bg_jueshishenbing2.png'],
    buttons: ['ui/com/tianGongDraw/btn_duanzao3.png', 'ui/com/tianGongDraw/btn_duanzao4.png'],
    red: 2,
  },
  [COMMON]: {
    title: '凡工玄兵',
    grounds: ['ui/com/tianGongDraw/bg_fangongxuanbing1.jpg', 'ui/com/tianGongDraw/bg_fangongxuanbing2.jpg'],
    buttons: ['ui/com/tianGongDraw/btn_duanzao1.png', 'ui/com/tianGongDraw/btn_duanzao2.png'],
    red: 3,
  },
};

interface Forge extends DrawState {
  pool: number;
  isDot: number;
  wish: ItemData | null;
  /** So many draws from now the wish comes true. */
  left: number;
}

/** The heavenly forge, in which legendary weapons are made, or common ones. */
export class TianGongDrawPanel extends panel(
  {
    scene: 'ui/panel/tianGongDraw/TianGongDrawPanel.scene',
    res: ['ui/com/tianGongDraw.atlas'],
    name: 'tianGongDraw',
    controls: {
      imgGround1: Image,
      imgGround2: Image,
      txtTitle: Label,
      btnPool1: Button,
      btnPool2: Button,
      redPool1: Node,
      redPool2: Node,
      wish: Grid,
      ...all(Area, 'btnChange', 'btnAdd'),
      boxLeft: Node,
      txtLeft: Label,
      btnShop: Area,
    },
  },
  DrawPage,
) {
  protected override readonly rules: DrawRules = {
    help: HelpType.HELP_TYPE237,
    draws: [() => MsgSender.CG_TIANGONG_DRAW_DO(this.pool, 1), () => MsgSender.CG_TIANGONG_DRAW_DO(this.pool, 10)],
    answer: 'GC_TIANGONG_DRAW_DO',
    packs: () => MsgSender.CG_TIANGONG_DRAW_LIBAO_QUERY(),
  };
  private forge: Forge | undefined;

  GC_TIANGONG_DRAW_QUERY(
    pool: number,
    drawCnt1: number,
    drawCnt2: number,
    cost: ItemData,
    _cost2: ItemData,
    isDot: number,
    wish: ItemData | null,
    left: number,
  ) {
    const redDraw = getBitBool(isDot, pools[pool]?.red ?? 0);
    const reds = { isDot, redDraw, redPacks: getBitBool(isDot, PACKS) };
    this.forge = { pool, cost, counts: [drawCnt1, drawCnt2], ...reds, wish, left };
    this.redraw();
  }

  GC_TIANGONG_DRAW_DO(_unused: number, _unused2: number, items: readonly ItemData[]) {
    this.showRewards(items);
  }

  protected override get state() {
    return this.forge;
  }

  protected override init() {
    super.init();
    const { ui } = this;
    const choose = () => MsgSender.CG_TIANGONG_DRAW_SELECT_QUERY();
    const turnTo = (pool: number) => () => {
      if (pool !== this.pool) MsgSender.CG_TIANGONG_DRAW_QUERY(pool);
    };
    ui.wish.showTip = false;
    PanelLinks.bind(ui, {
      btnPool1: turnTo(PEERLESS),
      btnPool2: turnTo(COMMON),
      wish: choose,
      btnAdd: choose,
      btnChange: choose,
      btnShop: PanelLinks.toShop(ShopId.TIANGONG),
    });
    const hasRed = (...bits: number[]) => bits.some((bit) => getBitBool(this.forge?.isDot ?? 0, bit));
    RedDots.bind(ui.redPool1, () => hasRed(PACKS, pools[PEERLESS].red));
    RedDots.bind(ui.redPool2, () => hasRed(pools[COMMON].red));
  }

  protected override draw() {
    super.draw();
    const { forge, ui } = this;
    if (!forge) return;
    this.drawPool();
    const hasWish = this.pool === PEERLESS;
    ui.btnPacks.visible = hasWish;
    ui.wish.visible = hasWish && forge.wish !== null;
    ui.wish.data = forge.wish;
    ui.btnAdd.visible = hasWish && !forge.wish;
    ui.btnChange.visible = hasWish;
    ui.boxLeft.visible = hasWish;
    ui.txtLeft.text = forge.left;
  }

  private get pool() {
    return this.forge?.pool ?? PEERLESS;
  }

  private drawPool() {
    const { pool, ui } = this;
    const { title, grounds, buttons } = pools[pool] ?? pools[PEERLESS];
    [ui.imgGround1.skin, ui.imgGround2.skin] = grounds;
    [ui.btnDraw1.skin, ui.btnDraw2.skin] = buttons;
    ui.txtTitle.text = title;
    // The button of the shown pool lies over the other.
    const shown = pool === COMMON ? ui.btnPool2 : ui.btnPool1;
    shown.parent?.addChild(shown);
    for (const button of [ui.btnPool1, ui.btnPool2]) button.alpha = button === shown ? 1 : 0.8;
  }
}

register({ TianGongDrawPanel });
