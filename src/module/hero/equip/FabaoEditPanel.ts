import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FabaoDetail, FabaoPreset } from '../../../net/wire/records';
import { knownTreasures } from './knownTreasures';
import { placesOf } from './presetRules';
import { TreasurePicker } from './TreasurePicker';
import type { TreasureRow } from './TreasureRow';

/** Puts treasures into a preset. */
export class FabaoEditPanel extends panel(
  {
    scene: 'ui/panel/hero/equip/FabaoEditPanel.scene',
    controls: { txtName: Label, ...all(Button, 'btnRename', 'btnOK', 'btnNo') },
  },
  TreasurePicker,
) {
  /** How many presets there are. */
  private count = 0;
  private index = 0;
  /** Which page there is for the hero whom the preset is made for. */
  private stage = 0;
  private presetName = '';
  private putFaBaoIds: readonly number[] = placesOf(0);

  /** Edits a preset; 0 is a new one. */
  override open(preset: FabaoPreset | 0, index: number, stage: number) {
    this.index = index;
    this.stage = stage;
    this.putFaBaoIds = placesOf(preset);
    this.presetName = preset ? preset.name : getLang('方案名称') + (this.count + 1);
    super.open();
  }

  GC_FABAO_HERO_YUSHE_QUERY(list: readonly FabaoPreset[], _yuSheMax: number) {
    this.count = list.length;
  }

  GC_FABAO_HERO_YUSHE_NAME(name: string) {
    if (!this.inStage()) return;
    this.presetName = name;
    this.redraw();
    panels.FabaoEditNamePanel.closeWithAnswer();
  }

  protected override get treasures() {
    return knownTreasures.list;
  }

  protected override get placed() {
    return this.putFaBaoIds;
  }

  protected override init() {
    super.init();
    const { btnRename, btnOK, btnNo } = this.ui;
    btnRename.onClick = () => panels.FabaoEditNamePanel.open();
    btnNo.onClick = () => this.close();
    once(btnOK, () => this.save(), 'GC_FABAO_HERO_YUSHE_SET');
  }

  protected override onShow() {
    this.place = 0;
    this.pages.turnTo(0);
    this.showAllJobs();
    this.ui.list.scrollTo(0);
  }

  protected override draw() {
    set(this.ui.txtName, { raw: true, fit: true, text: this.presetName });
    this.ui.imgNone.visible = this.treasures.length === 0;
    super.draw();
  }

  protected override drawSlots() {
    const treasures = this.putFaBaoIds.map((id) => knownTreasures.get(id));
    this.pages.showPlan(treasures, this.stage);
  }

  protected override drawRow(row: TreasureRow, treasure: FabaoDetail) {
    const isPlaced = this.putFaBaoIds.includes(treasure.faPaoBase.id);
    row.setData(treasure, { mark: isPlaced ? '当前槽位预设' : undefined });
  }

  protected override pick({ faPaoBase: { id } }: FabaoDetail) {
    const at = this.position - 1;
    this.putFaBaoIds = this.putFaBaoIds.map((put, index) => (index === at ? (put === id ? 0 : id) : put));
    this.redraw();
  }

  protected override onClose() {
    panels.FabaoEditNamePanel.close();
  }

  private save() {
    const { putFaBaoIds, presetName, index } = this;
    if (putFaBaoIds.every((id) => id === 0)) FloatTip.add('未设置法宝，无法保存方案');
    else MsgSender.CG_FABAO_HERO_YUSHE_SET([...putFaBaoIds], presetName, index);
  }
}

register({ FabaoEditPanel });
