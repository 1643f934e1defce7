import { addEff } from '../../../core/actor/effects';
import { Global } from '../../../core/Global';
import { all, onceAtATime, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LonghunPosInfo } from '../../../net/wire/records';
import { DragonSoulGrid } from './DragonSoulGrid';

const cellNames = ['cell1', 'cell2', 'cell3', 'cell4', 'cell5', 'cell6', 'cell7', 'cell8'] as const;

const PUT_EFFECT = { body: '601021', x: 55, y: 55, rate: 1, scale: 1.6 };

/** The board of eight slots, and what is worn in the chosen one. A tap on an empty slot asks what could be worn there. */
export class DragonSoulItem extends widget({
  scene: 'ui/panel/assistan/dragonSoul/DragonSoulItem.scene',
  controls: {
    ...all(DragonSoulGrid, ...cellNames),
    ...all(Image, 'imgSoul', 'imgName', 'imgSuit'),
    ...all(Label, 'txtName', 'txtSuit', 'txtNone'),
    imgSelect: Node,
  },
}) {
  /** The chosen slot; 0 for none. */
  curPos = 0;
  /** Also a tap on a filled slot asks for something else to wear. */
  canOpenChange = false;
  /** Gets the slot of each tap. */
  fn: ((slot: number) => void) | undefined;

  private slots: readonly LonghunPosInfo[] = [];

  get data() {
    return this.slots;
  }
  set data(slots: readonly LonghunPosInfo[]) {
    this.slots = slots;
    this.redraw();
  }

  /** The cell of the chosen slot. */
  get curGrid(): DragonSoulGrid | undefined {
    return this.isReady ? this.ui[cellNames[this.curPos - 1]] : undefined;
  }

  setSelect(slot: number) {
    this.curPos = slot;
    this.redraw();
  }

  /** Something new is worn there. */
  playEff(slot: number) {
    const { body, x, y, rate, scale } = PUT_EFFECT;
    if (this.isReady) addEff(this.ui[cellNames[slot - 1]] ?? null, body, x, y, 0, rate, scale);
  }

  protected override init() {
    cellNames.forEach((name, index) => {
      const cell = this.ui[name];
      const slot = index + 1;
      const askToChange = onceAtATime(cell, () => MsgSender.CG_LONGHUN_PUT_QUERY(0, slot), 'GC_LONGHUN_PUT_QUERY');
      cell.onClick = () => {
        this.setSelect(slot);
        this.fn?.(slot);
        if (this.canOpenChange || !cell.data?.item) askToChange();
      };
    });
  }

  protected override draw() {
    const { slots, curPos, curGrid, ui } = this;
    cellNames.forEach((name, index) => {
      ui[name].data = slots.find(({ pos }) => pos === index + 1) ?? null;
    });
    ui.imgSelect.visible = curGrid !== undefined;
    if (curGrid) {
      const { x, y, width, height } = curGrid;
      ui.imgSelect.setPos(x + (width - ui.imgSelect.width) / 2, y + (height - ui.imgSelect.height) / 2);
    }
    this.drawSoul(slots.find(({ pos }) => pos === curPos));
  }

  protected override onLeave() {
    super.onLeave();
    this.curPos = 0;
  }

  private drawSoul(slot: LonghunPosInfo | undefined) {
    const { imgSoul, imgName, txtName, imgSuit, txtSuit, txtNone } = this.ui;
    const soul = slot?.item;
    const suit = soul?.longhun?.suit ?? 0;
    imgSoul.skin = soul ? `res/image/com/dragonSoul/${soul.icon}.png` : '';
    for (const part of [imgSoul, imgName, txtName]) part.visible = Boolean(soul);
    for (const part of [imgSuit, txtSuit]) part.visible = suit > 0;
    txtNone.visible = slot !== undefined && !soul;
    if (!slot || !soul) return;
    imgName.skin = `ui/com/assistan/dragonSoul/l_frame_${soul.color}.png`;
    set(txtName, { text: slot.name, strokeColor: Global.color[soul.color] ?? '' });
    if (!suit) return;
    imgSuit.skin = `ui/com/assistan/dragonSoul/l_frame_sxdiB${suit}.png`;
    set(txtSuit, { text: soul.longhun?.suitName ?? '', strokeColor: Global.longHunSuitColor[suit] ?? '' });
  }
}
