import { Global } from '../../../core/Global';
import { urlBg } from '../../../core/Skins';
import { all, follow, once, panel, panels, register, rows } from '../../../core/screen';
import { font } from '../../../core/text';
import { askAgain } from '../../../core/ui/askAgain';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData, type ShenbingInfo, type ShenbingStarInfo } from '../../../net/wire/records';
import { markedLine } from '../../comp/feature/markedLines';
import { Grid } from '../../comp/grid/Grid';
import { StarStep } from '../StarStep';
import { ShenbingData } from './ShenbingData';
import { urlWeapon } from './ShenbingItem';
import { countOf, payWith, spare } from './shenbingRules';
import { showStars } from './starSteps';

interface State {
  weapon: ShenbingInfo;
  steps: readonly ShenbingStarInfo[];
  /** How many of its own fragments the next star takes. */
  pieces: number;
  /** How many other fragments, of which colour; 0 for none. */
  need: number;
  color: number;
}

/** Where the own fragments stand: alone, or beside the other ones. */
const ALONE_X = 71;
const BESIDE_X = 3;

const ENOUGH = '#508769';
const SHORT = '#9b4e41';

const countText = (count: number, need: number) => `${font(count, count >= need ? ENOUGH : SHORT, 20)}/${need}`;

/** Others of the colour, and those of its own that are too many. */
function fragmentsFor({ weapon, pieces, color }: State) {
  const fragments = BagModel.shenbing.filter((item) => item.color === color);
  return spare(fragments, { id: weapon.shenBingID, cnt: pieces });
}

/** Gives a weapon its next star, for its own fragments and those of others. */
export class ShenbingStarUpPanel extends panel({
  scene: 'ui/panel/assistan/shenbing/ShenbingStarUpPanel.scene',
  res: ['ui/com/assistan/shenbing.atlas', 'ui/cn/assistan/shenbing.atlas'],
  name: 'shenbingStarUp',
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Image, 'imgIcon', 'imgRed'),
    imgFrame: Button,
    txtName: Label,
    stars: StarStep,
    list: rows(markedLine),
    ...all(Node, 'boxCost', 'boxPieces', 'boxMaterial', 'boxMax'),
    ...all(Grid, 'gridPieces', 'gridMaterial'),
    ...all(HtmlText, 'txtPieces', 'txtMaterial'),
    ...all(Button, 'btnUp', 'btnDetail', 'btnPrev', 'btnNext'),
  },
}) {
  private state: State | undefined;
  private chosen: readonly ItemData[] = [];

  /** Materials are chosen anew for every star. */
  GC_SHENBING_STAR_UP_QUERY(
    weapon: ShenbingInfo,
    steps: readonly ShenbingStarInfo[],
    pieces: number,
    need: number,
    color: number,
  ) {
    const isSame = this.isToldAgain && this.isAbout(weapon);
    this.state = { weapon, steps, pieces, need, color };
    if (!isSame) this.chosen = [];
  }

  GC_SHENBING_STAR_UP() {
    // Others have given their fragments.
    if (panels.ShenbingListPanel.isOpen) MsgSender.CG_SHENBING_LIST(ShenbingData.color);
    if (this.inStage() && this.state) MsgSender.CG_SHENBING_STAR_UP_QUERY(this.state.weapon.shenBingID);
  }

  override onRefresh() {
    askAgain(this);
  }

  protected override init() {
    const { ui } = this;
    for (const text of [ui.txtPieces, ui.txtMaterial]) {
      set(text, { width: 111, fontSize: 20, color: '#9f9c91', align: 'center', wordWrap: false });
    }
    for (const slot of [ui.gridPieces, ui.gridMaterial]) slot.showTip = false;
    ui.imgFrame.onClick = () => this.chooseMaterial();
    ui.gridMaterial.onClick = ui.imgFrame.onClick;
    ui.btnDetail.onClick = () => this.state && MsgSender.CG_SHENBING_DETAIL_QUERY(this.state.weapon.shenBingID);
    once(ui.btnUp, () => this.rise(), 'GC_SHENBING_STAR_UP_QUERY');
    once(ui.btnPrev, () => this.step(-1), 'GC_SHENBING_STAR_UP_QUERY');
    once(ui.btnNext, () => this.step(1), 'GC_SHENBING_STAR_UP_QUERY');
    follow(
      ui.boxMaterial,
      () => BagModel.version,
      () => this.state && this.drawMaterial(this.state),
    );
  }

  protected override draw() {
    const { state, ui } = this;
    if (!state) return;
    const { weapon, steps, need } = state;
    const isMax = weapon.maxSuipian === 0;
    ui.imgIcon.skin = urlWeapon(weapon.icon);
    set(ui.txtName, { text: weapon.name, color: Global.color[weapon.color] });
    ui.stars.show(weapon.star, isMax ? undefined : weapon.star + 1);
    showStars(ui.list, steps, weapon.star);
    ui.boxCost.visible = !isMax;
    ui.boxMax.visible = isMax;
    ui.boxPieces.x = need > 0 ? BESIDE_X : ALONE_X;
    ui.boxMaterial.visible = need > 0;
    this.drawPieces(state);
    this.drawMaterial(state);
    this.drawArrows(weapon.shenBingID);
  }

  private drawPieces({ weapon, pieces }: State) {
    const { gridPieces, txtPieces } = this.ui;
    const { color, icon, effect, curSuipian } = weapon;
    gridPieces.data = set(new ItemData(), { color, icon, effect });
    txtPieces.html = countText(curSuipian, pieces);
  }

  /** Before something is chosen there is a question mark on a frame of the colour that is needed. */
  private drawMaterial(state: State) {
    const { need, color } = state;
    const { chosen, ui } = this;
    const [first] = chosen;
    ui.imgFrame.skin = urlBg(color);
    ui.gridMaterial.visible = first !== undefined;
    if (first) ui.gridMaterial.data = set(new ItemData(), { color: first.color, icon: first.icon });
    ui.txtMaterial.html = countText(countOf(chosen), need);
    ui.imgRed.visible = !first && countOf(fragmentsFor(state)) >= need;
  }

  private drawArrows(id: number) {
    const { btnPrev, btnNext } = this.ui;
    const own = ShenbingData.ownBeside(id);
    const index = own.indexOf(id);
    btnPrev.visible = own.length > 1 && index !== 0;
    btnNext.visible = own.length > 1 && index !== own.length - 1;
  }

  private step(way: 1 | -1) {
    if (!this.state) return;
    const { shenBingID: id } = this.state.weapon;
    const own = ShenbingData.ownBeside(id);
    const next = own[(own.indexOf(id) + way + own.length) % own.length];
    if (next !== undefined) MsgSender.CG_SHENBING_STAR_UP_QUERY(next);
  }

  private isAbout({ shenBingID, star }: ShenbingInfo) {
    return shenBingID === this.state?.weapon.shenBingID && star === this.state.weapon.star;
  }

  private chooseMaterial() {
    const { state } = this;
    if (!state) return;
    panels.ShenbingItemSelectDialog.show(state.need, fragmentsFor(state), (chosen) => {
      // Another weapon, or star, may have come meanwhile.
      if (!this.isAbout(state.weapon)) return;
      this.chosen = chosen;
      this.redraw();
    });
  }

  private rise() {
    const { state, chosen } = this;
    if (!state) return;
    const paid = payWith(chosen, state.need);
    if (!paid) return FloatTip.add('材料不足');
    MsgSender.CG_SHENBING_STAR_UP(
      state.weapon.shenBingID,
      paid.map(({ id }) => id),
      paid.map(({ cnt }) => cnt),
    );
  }
}

register({ ShenbingStarUpPanel });
