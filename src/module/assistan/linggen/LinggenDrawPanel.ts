import { getBitBool } from '../../../core/bits';
import { countDown } from '../../../core/Countdown';
import { Area, all, panel, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { getStamp, toDayHour2 } from '../../../core/text';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { DrawPage, type DrawRules, type DrawState } from '../../comp/draw/DrawPage';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';

const [PACKS, DRAW] = [1, 2];
const ROOT_SCALE = 0.25;
/** Asks for a root as the realm brings it. */
const FOR_DRAW = 1;

interface Realm extends DrawState {
  wish: ItemData | null;
  /** So many draws from now the wish comes true. */
  left: number;
  roots: readonly ItemData[];
  end: number;
}

/** The realm in which spirit roots are found. After so many draws it yields the one that the player wishes for. */
export class LinggenDrawPanel extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenDrawPanel.scene',
    res: ['ui/com/assistan/linggen.atlas', 'ui/cn/assistan/linggen.atlas'],
    name: 'linggenDraw',
    controls: {
      wish: Grid,
      btnChange: Button,
      txtLeft: Label,
      txtTime: Label,
      ...all(Area, 'root1', 'root2', 'root3', 'root4', 'root5', 'root6'),
    },
  },
  DrawPage,
) {
  protected override readonly rules: DrawRules = {
    help: HelpType.HELP_TYPE167,
    draws: [() => MsgSender.CG_LIUGEN_DRAW_DO(1), () => MsgSender.CG_LIUGEN_DRAW_DO(10)],
    answer: 'GC_LIUGEN_DRAW_DO',
    packs: () => MsgSender.CG_LIUGEN_DRAW_LIBAO_QUERY(),
  };
  private realm: Realm | undefined;
  private figures: FigureView[] = [];

  GC_LIUGEN_DRAW_QUERY(
    drawCnt1: number,
    drawCnt2: number,
    cost: ItemData,
    _cost2: ItemData,
    isDot: number,
    wish: ItemData | null,
    left: number,
    roots: readonly ItemData[],
    leftTime: number,
  ) {
    const reds = { redDraw: getBitBool(isDot, DRAW), redPacks: getBitBool(isDot, PACKS) };
    this.realm = { cost, counts: [drawCnt1, drawCnt2], ...reds, wish, left, roots, end: getStamp(leftTime) };
    this.redraw();
  }

  GC_LIUGEN_DRAW_DO(_unused: number, items: readonly ItemData[]) {
    this.showRewards(items);
  }

  protected override get state() {
    return this.realm;
  }

  protected override init() {
    super.init();
    const { ui } = this;
    const choose = () => MsgSender.CG_LIUGEN_DRAW_SELECT_QUERY();
    ui.wish.showTip = false;
    PanelLinks.bind(ui, { wish: choose, btnChange: choose });
    this.figures = this.places.map((place, index) => {
      place.onClick = () => {
        const root = this.realm?.roots[index];
        if (root) MsgSender.CG_LINGGEN_VIEW_QUERY(FOR_DRAW, root.id, 0);
      };
      const figure = place.addChild(new FigureView());
      return figure.setPos(place.width / 2, place.height / 2).setScale(ROOT_SCALE);
    });
  }

  protected override draw() {
    super.draw();
    const { realm, ui } = this;
    if (!realm) return;
    ui.wish.visible = realm.wish !== null;
    ui.wish.data = realm.wish;
    ui.txtLeft.text = realm.left;
    this.places.forEach((place, index) => {
      const root = realm.roots[index];
      place.visible = root !== undefined;
      this.figures[index].show(root ? { body: root.id } : null);
    });
    countDown(ui.txtTime, realm.end, { format: toDayHour2, stays: true });
  }

  private get places() {
    const { root1, root2, root3, root4, root5, root6 } = this.ui;
    return [root1, root2, root3, root4, root5, root6];
  }
}

register({ LinggenDrawPanel });
