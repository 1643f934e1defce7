import { all, follow, getLang, hold, once, panel, panels, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FabaoDetail, FabaoPreset, FabaoPresetMax } from '../../../net/wire/records';
import { currentHero } from '../currentHero';
import { FabaoPresetItem, type PresetAction } from './FabaoPresetItem';
import { arrowControls, HeroArrows } from './HeroArrows';
import { knownTreasures } from './knownTreasures';
import { closedEntries, presetOrder } from './presetRules';
import { pageControls, TreasurePages } from './TreasurePages';

const NONE = -1;
const [TO_TOP, DELETE] = [1, 2];
/** One button, or a pair. */
const [TELL, ASK] = [1, 2];
const [CLOSED_PLACES, WORN_BY_OTHERS] = [1, 2];

const useAnswers = ['GC_HERO_DETAIL', 'GC_FABAO_HERO_YUSHE_MAX'] as const;

/** The player's sets of treasures, any of which a hero can put on at once. */
export class FabaoPresetPanel extends panel({
  scene: 'ui/panel/hero/equip/FabaoPresetPanel.scene',
  res: ['ui/com/hero.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...pageControls,
    ...arrowControls,
    ...all(Label, 'txtName', 'txtCount'),
    ...all(Button, 'btnCreate1', 'btnCreate2', 'btnUse'),
    imgNone: Node,
    list: rows(FabaoPresetItem),
  },
}) {
  private list: readonly FabaoPreset[] = [];
  private yuSheMax = 0;
  private selectIdx = 0;
  /** Who is to put on a preset: the player may have gone on to another hero when the server asks back. */
  private heroUuid = '';
  private pages!: TreasurePages;
  private arrows!: HeroArrows;

  /** Opens with the server's answer. */
  override open() {
    MsgSender.CG_FABAO_HERO_YUSHE_QUERY();
  }

  GC_FABAO_HERO_YUSHE_QUERY(list: readonly FabaoPreset[], yuSheMax: number) {
    this.list = [...list].sort(presetOrder);
    this.yuSheMax = yuSheMax;
    // Without a hero there is nobody to put them on.
    if (!currentHero.detail) return 'settled';
  }

  GC_FABAO_HERO_YUSHE_OP(_op: number, _index: number) {
    if (!this.inStage()) return;
    this.selectIdx = 0;
    this.ui.list.scrollTo(0);
    this.redraw();
  }

  GC_FABAO_DETAIL_LIST(treasures: readonly FabaoDetail[]) {
    for (const treasure of treasures) knownTreasures.put(treasure);
    this.redraw();
  }

  GC_FABAO_HERO_YUSHE_MAX(index: number, list: readonly FabaoPresetMax[]) {
    const { heroUuid } = this;
    const rows = list.map(({ id, icon, name }) => ({ treasure: knownTreasures.get(id) ?? null, icon, name }));
    panels.FabaoPresetAlert.show(WORN_BY_OTHERS, rows, () => MsgSender.CG_FABAO_HERO_YUSHE_MAX_DO(index, heroUuid));
  }

  protected override init() {
    const { ui } = this;
    this.pages = new TreasurePages(ui, {
      onTap: (place) => {
        const treasure = this.pages.slots[place].data;
        if (treasure) panels.FaBaoTip.open(treasure, 4);
      },
      onTurn: () => this.redraw(),
    });
    this.arrows = new HeroArrows(ui);
    ui.list.renderHandler = (row, index, preset) =>
      (row as FabaoPresetItem).setData(preset as FabaoPreset, index === this.selectIdx, (action, button) =>
        this.act(action, preset as FabaoPreset, index, button),
      );
    for (const create of [ui.btnCreate1, ui.btnCreate2]) create.onClick = () => this.edit(0, NONE);
    once(ui.btnUse, () => this.use(), useAnswers);
    follow(
      this,
      () => currentHero.detail,
      () => this.redraw(),
    );
  }

  protected override onShow() {
    this.pages.turnTo(0);
    this.selectIdx = 0;
    this.ui.list.scrollTo(0);
  }

  protected override draw() {
    const { list, yuSheMax, ui } = this;
    const { detail } = currentHero;
    if (!detail) return;
    this.pages.showHero(detail);
    this.arrows.show(detail.heroSimple.heroUuid);
    ui.txtName.text = detail.heroSimple.name;
    ui.txtCount.text = getLang('预设方案（{1}）', [`${list.length}/${yuSheMax}`]);
    ui.list.array = list;
    ui.imgNone.visible = list.length === 0;
    ui.btnCreate1.visible = list.length === 0;
    ui.btnCreate2.visible = list.length > 0;
    set(ui.btnUse, { visible: list.length > 0, disabled: !list[this.selectIdx] });
  }

  private act(action: PresetAction, preset: FabaoPreset, row: number, button: Node) {
    if (action === 'edit') return this.edit(preset, row);
    this.selectIdx = row;
    this.redraw();
    const change = (op: number) => () => {
      MsgSender.CG_FABAO_HERO_YUSHE_OP(op, preset.index);
      hold(button, 'GC_FABAO_HERO_YUSHE_OP');
    };
    if (action === 'top') panels.Alert.open(TELL, '是否将当前方案排序置顶？', change(TO_TOP));
    if (action === 'remove') panels.Alert.open(ASK, '是否将当前方案删除？', change(DELETE));
  }

  /** A new one has no row yet. */
  private edit(preset: FabaoPreset | 0, row: number) {
    this.selectIdx = row;
    this.redraw();
    panels.FabaoEditPanel.open(preset, preset ? preset.index : 0, currentHero.detail?.faBaoLianXinJie ?? 0);
  }

  private use() {
    const { ui } = this;
    const { detail } = currentHero;
    const preset = this.list[this.selectIdx];
    if (!preset || !detail) return;
    const { heroUuid } = detail.heroSimple;
    const putOn = () => {
      this.heroUuid = heroUuid;
      MsgSender.CG_FABAO_HERO_YUSHE_PUT(preset.index, heroUuid);
      hold(ui.btnUse, useAnswers);
    };
    const closed = closedEntries(preset, detail);
    const rows = closed.flatMap(({ id }) => knownTreasures.get(id) ?? []).map((treasure) => ({ treasure }));
    if (closed.length) panels.FabaoPresetAlert.show(CLOSED_PLACES, rows, putOn);
    else putOn();
  }
}

register({ FabaoPresetPanel });
