import { growRows } from '../../../core/display/list';
import { all, panel, panels, register, rows } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { PetFightPos, PetListEntry } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { PetListItem } from './PetListItem';
import { isInLineUp, sortPets } from './petRules';

/** The pets' tab of the furnace, and their goods in the shop of the assistants. */
const PETS = 2;

/** All guardian pets: those that the player has, and those that he can win. */
export class PetListPanel extends panel(
  {
    scene: 'ui/panel/assistan/pet/PetListPanel.scene',
    res: ['ui/com/assistan/pet.atlas'],
    name: 'petList',
    controls: { list: rows(PetListItem), ...all(Button, 'btnAttr', 'btnLineUp', 'btnShop', 'btnConvert', 'btnRule') },
  },
  SubPanel,
) {
  private entries: readonly PetListEntry[] = [];
  private places: readonly PetFightPos[] = [];
  private isEntering = false;

  GC_PET_LIST(entries: readonly PetListEntry[], places: readonly PetFightPos[]) {
    this.entries = sortPets(entries);
    this.places = places;
    this.redraw();
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (cell: PetListItem, _index, entry: PetListEntry) =>
      cell.show(entry, isInLineUp(entry.petBase, this.places));
    list.mouseHandler = (kind, index) => {
      const cell = list.cellOf(index);
      if (kind === 'click' && cell instanceof PetListItem) cell.press();
    };
    PanelLinks.bind(this.ui, {
      btnAttr: () => MsgSender.CG_PET_SUMMON_ATTR(),
      btnLineUp: () => MsgSender.CG_COMBAT_PET_QUERY(),
      btnShop: () => panels.StovePetShopPanel.show(PETS),
      btnConvert: () => panels.StovePanel.show(PETS),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE142),
    });
  }

  protected override onShow() {
    this.isEntering = true;
  }

  protected override draw() {
    const { list } = this.ui;
    list.array = this.entries;
    if (this.isEntering) growRows(list);
    this.isEntering = false;
  }
}

register({ PetListPanel });
