import { Area, all, onceAtATime, panels, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import type { FabaoPreset } from '../../../net/wire/records';
import { knownTreasures } from './knownTreasures';
import { placesOf } from './presetRules';
import { pageControls, TreasurePages } from './TreasurePages';

/** What can be done with a preset; `button` is the one that was tapped. */
export type PresetAction = 'choose' | 'edit' | 'top' | 'remove';
type Act = (action: PresetAction, button: Node) => void;

/** A preset with its treasures, on two pages of its own. */
export class FabaoPresetItem extends widget({
  scene: 'ui/panel/hero/equip/FabaoPresetItem.scene',
  controls: {
    ...pageControls,
    imgBg: Area,
    txtName: Label,
    imgSelect: Node,
    ...all(Button, 'btnEdit', 'btnTop', 'btnDelete'),
  },
}) {
  private preset: FabaoPreset | undefined;
  private isSelected = false;
  private act: Act | undefined;
  private pages!: TreasurePages;

  setData(preset: FabaoPreset, isSelected: boolean, act: Act) {
    this.preset = preset;
    this.isSelected = isSelected;
    this.act = act;
    this.redraw();
  }

  protected override init() {
    const { imgBg, btnEdit, btnTop, btnDelete } = this.ui;
    this.pages = new TreasurePages(this.ui, {
      onTap: (place) => {
        const treasure = this.pages.slots[place].data;
        if (treasure) panels.FaBaoTip.open(treasure, 4);
        else this.act?.('choose', imgBg);
      },
      onTurn: () => this.redraw(),
    });
    const links = [
      [imgBg, 'choose'],
      [btnEdit, 'edit'],
      [btnTop, 'top'],
      [btnDelete, 'remove'],
    ] as const;
    for (const [button, action] of links) button.onClick = onceAtATime(button, () => this.act?.(action, button));
  }

  protected override draw() {
    const { preset, isSelected, pages, ui } = this;
    if (!preset) return;
    set(ui.txtName, { raw: true, fit: true, text: preset.name });
    ui.imgSelect.visible = isSelected;
    pages.showPlan(placesOf(preset).map((id) => knownTreasures.get(id)));
  }

  /** Whoever scrolls back finds the first page. */
  protected override onLeave() {
    this.pages?.turnTo(0);
  }
}
