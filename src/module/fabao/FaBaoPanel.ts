import { float } from '../../core/display/float';
import { follow, once, panel, panels, register, rows } from '../../core/screen';
import { BagModel } from '../../data/BagModel';
import { Button, HtmlText, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { type FabaoDetail, FabaoLvInfo, type ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { Cost } from '../comp/item/Cost';
import { PanelLinks } from '../comp/PanelLinks';
import { candidatesFor, countByID, placesOf, without } from './materials';
import { TreasureLevelRow } from './TreasureLevelRow';
import { lookOf } from './treasureRules';
import { showLevels, showTreasure, sway, treasureControls } from './treasureView';

const SHORT = '#ae3539';
const ENOUGH = '#d8d0bd';
const UNKNOWN = { skin: 'ui/com/fabao/icon_wenhao.png', x: 25, y: 25, width: 60, height: 60 };

/** Any treasures of a quality, which the player chooses. */
interface Material {
  need: FabaoLvInfo;
  candidates: readonly ItemData[];
  /** What is chosen, an id for each piece. */
  ids: readonly number[];
}

type CostEntry = ItemData | FabaoLvInfo | null;

/** All that there is to choose from, place by place. */
const offerOf = (materials: readonly Material[]) =>
  JSON.stringify(materials.map(({ candidates }) => candidates.map(({ id }) => id)));

/** One treasure: what its levels give, and what the next one takes. */
export class FaBaoPanel extends panel({
  scene: 'ui/panel/fabao/FaBaoPanel.scene',
  res: ['ui/com/fabao.atlas'],
  name: 'fabao',
  mask: 0.5,
  dialog: true,
  controls: {
    ...treasureControls,
    list: rows(TreasureLevelRow),
    grid0: Grid,
    grid1: Grid,
    grid2: Grid,
    txtCost0: HtmlText,
    txtCost1: HtmlText,
    txtCost2: HtmlText,
    boxAction: Node,
    btnDo: Button,
    btnGet: Button,
    imgTop: Node,
  },
}) {
  private faBao: FabaoDetail | undefined;
  private costs: readonly CostEntry[] = [];
  private materials: Material[] = [];

  /** Opens with the answer. */
  ask(id: number) {
    MsgSender.CG_FABAO_LV_QUERY(id);
  }

  GC_FABAO_LV_QUERY(faBao: FabaoDetail, ...costs: CostEntry[]) {
    this.faBao = faBao;
    this.costs = costs;
    if (!this.isToldAgain) this.materials = [];
    this.findMaterials();
  }

  protected override init() {
    const { ui } = this;
    float(ui.imgArt, sway);
    follow(
      this,
      () => BagModel.version,
      () => this.onBag(),
    );
    once(ui.btnDo, () => this.rise(), ['GC_FABAO_ACTIVE', 'GC_FABAO_LV_DO', 'GC_FABAO_LV_QUERY']);
    PanelLinks.bind(ui, { btnGet: () => this.faBao && MsgSender.CG_ITEM_PATH(this.faBao.faPaoBase.id) });
  }

  protected override draw() {
    const { faBao, ui, costs } = this;
    if (!faBao) return;
    const { faPaoBase: base, lvUpShow: levels } = faBao;
    showTreasure(ui, lookOf(base));
    showLevels(ui.list, levels, base.color, base.lv);
    const [activeCost, baseCost] = costs;
    ui.btnDo.label = activeCost ? '激活' : '强化';
    ui.boxAction.visible = Boolean(activeCost ?? baseCost);
    ui.imgTop.visible = !ui.boxAction.visible;
    this.drawCosts();
  }

  protected override onClose() {
    panels.FBCaiLiaoPanel.close();
  }

  private onBag() {
    this.findMaterials();
    this.redraw();
  }

  /** Where there are others to choose from, what was chosen may be gone. Gold and the like leave it as it is. */
  private findMaterials() {
    const [, base] = this.costs as [ItemData | null, ItemData | null];
    const items = BagModel.fabaos1;
    const former = this.materials;
    const found = this.costs.flatMap((need) =>
      need instanceof FabaoLvInfo ? { need, candidates: candidatesFor(need, items, base), ids: [] } : [],
    );
    const isSame = offerOf(found) === offerOf(former);
    this.materials = isSame ? found.map((material, place) => ({ ...material, ids: former[place].ids })) : found;
    if (!isSame) panels.FBCaiLiaoPanel.close();
  }

  private drawCosts() {
    const { ui } = this;
    const texts = [ui.txtCost0, ui.txtCost1, ui.txtCost2];
    const present = this.costs.filter((cost) => cost !== null);
    [ui.grid0, ui.grid1, ui.grid2].forEach((slot, index) => {
      const [cost, text] = [present[index], texts[index]];
      slot.visible = cost !== undefined;
      text.visible = cost !== undefined;
      if (cost instanceof FabaoLvInfo) this.drawMaterial(slot, text, cost);
      else if (cost) drawItem(slot, text, cost);
    });
  }

  private drawMaterial(slot: Grid, text: HtmlText, need: FabaoLvInfo) {
    const place = this.materials.findIndex((material) => material.need === need);
    const { candidates, ids } = this.materials[place];
    const isShort = ids.length < need.cnt;
    slot.showTip = false;
    if (ids.length) slot.data = candidates.find(({ id }) => id === ids[0]) ?? null;
    else slot.showPicture(UNKNOWN, need.needColor);
    slot.marks = { text: '', red: isShort && (ids.length > 0 || candidates.length >= need.cnt) };
    Cost.show(text, { id: 0, cnt: need.cnt }, { owned: ids.length, enough: ENOUGH, short: SHORT });
    slot.onClick = () => this.choose(place);
  }

  /** No piece can be given twice: what is chosen for another place isn't offered for this one. */
  private choose(place: number) {
    const { faBao, materials } = this;
    if (!faBao) return;
    const { ids, need } = materials[place];
    const taken = materials.flatMap((material, other) => (other === place ? [] : material.ids));
    const offered = without(materials[place].candidates, taken);
    const take = (slot: number, _needed: number, _places: readonly number[], chosen: readonly number[]) => {
      this.materials[slot] = { ...this.materials[slot], ids: chosen };
      this.redraw();
    };
    panels.FBCaiLiaoPanel.show(faBao.faPaoBase.color, offered, placesOf(offered, ids), place, take, need.cnt);
  }

  private rise() {
    const { faBao, costs, materials } = this;
    if (!faBao) return;
    const { id } = faBao.faPaoBase;
    if (costs[0]) return MsgSender.CG_FABAO_ACTIVE(id);
    const [first, second] = [0, 1].map((place) => countByID(materials[place]?.ids ?? []));
    const texts = [first.ids, first.counts, second.ids, second.counts].map((list) => list.join('|'));
    MsgSender.CG_FABAO_LV_DO(id, ...(texts as [string, string, string, string]));
  }
}

function drawItem(slot: Grid, text: HtmlText, cost: ItemData) {
  slot.showTip = true;
  slot.onClick = undefined;
  slot.data = cost;
  slot.marks = { text: '' };
  Cost.show(text, cost, { enough: ENOUGH, short: SHORT });
}

register({ FaBaoPanel });
