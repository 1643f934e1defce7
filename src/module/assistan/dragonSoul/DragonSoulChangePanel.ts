import { Area, all, once, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { staySilent } from '../../../core/ui/emptyLists';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, LonghunPosInfo } from '../../../net/wire/records';
import { GridList } from '../../comp/grid/GridList';
import { DragonSoulBag } from './DragonSoulBag';
import { SoulCard } from './SoulCard';
import { SoulDialog } from './SoulPage';
import { byWorth } from './soulRules';

/** Chooses what is worn in a slot, and compares it with what is there. */
export class DragonSoulChangePanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulChangePanel.scene',
    name: 'dragonSoulChange',
    controls: {
      boxCompare: Node,
      btnDraw: Area,
      ...all(SoulCard, 'cardNow', 'cardNext', 'cardSingle'),
      list: GridList,
      btnPut: Button,
    },
  },
  SoulDialog,
) {
  private slot: LonghunPosInfo | null = null;
  private strength: readonly AttrPair[] = [];
  /** The index of the chosen one in the bag. */
  private chosen: number | undefined;

  GC_LONGHUN_PUT_QUERY(_unused: number, _pos: number, slot: LonghunPosInfo, strength: readonly AttrPair[]) {
    this.slot = slot;
    this.strength = strength;
    if (!this.isToldAgain) this.chosen = undefined;
  }

  protected override init() {
    const { list, btnPut, btnDraw } = this.ui;
    staySilent(list.list);
    list.showTip = false;
    list.marksOf = ({ index }) => ({ select: index === this.choice?.index });
    list.onTap = ({ index }) => {
      this.chosen = index;
      this.redraw();
    };
    once(btnPut, () => this.put(), 'GC_LONGHUN_PUT');
    btnDraw.onClick = () => {
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1115, '');
      this.close();
    };
    this.redrawOn(() => DragonSoulBag.version);
  }

  protected override draw() {
    const { slot, strength, offers, choice, ui } = this;
    const worn = slot?.item ?? null;
    const compares = worn !== null && choice !== undefined;
    ui.boxCompare.visible = compares;
    ui.cardSingle.visible = !compares;
    ui.cardNow.show(worn, slot, strength);
    ui.cardNext.show(choice ?? null, slot, strength);
    ui.cardSingle.show(worn ?? choice ?? null, slot, strength);
    ui.list.list.array = offers;
    ui.list.list.visible = offers.length > 0;
    ui.btnDraw.visible = !offers.length;
    ui.btnPut.label = worn ? '替换' : '穿戴';
  }

  private put() {
    const { slot, choice } = this;
    if (slot && choice) MsgSender.CG_LONGHUN_PUT(DragonSoulBag.tabIdx, slot.pos, choice.index);
    else FloatTip.add(slot?.item ? '没有可以更换的龙魂' : '没有可以穿戴的龙魂');
  }

  private get offers() {
    return this.slot ? DragonSoulBag.getDatasByPos(this.slot.pos).sort(byWorth) : [];
  }

  /** The first one until the player chooses. */
  private get choice(): ItemData | undefined {
    const { offers } = this;
    return offers.find(({ index }) => index === this.chosen) ?? offers[0];
  }
}

register({ DragonSoulChangePanel });
