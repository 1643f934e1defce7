import { urlHead } from '../../../core/Skins';
import { all, controlsIn, panel, register, rows } from '../../../core/screen';
import { Button, HtmlText, Image, Label, type Node } from '../../../engine/ui';
import type { FabaoDetail } from '../../../net/wire/records';
import { FabaoGrid } from '../../comp/grid/FabaoGrid';

/** A treasure, and the hero who would give it up. */
interface Row {
  treasure: FabaoDetail | null;
  icon?: number;
  name?: string;
}

const questions: Record<number, { text: string; yes: string; space: number }> = {
  1: {
    text: '该英雄部分法宝槽位未开启，将无法穿戴方案中的以下法宝，是否继续使用该方案？',
    yes: '确认',
    space: -10,
  },
  2: {
    text: '方案中部分法宝穿戴人数已满，是否抢穿以下英雄的穿戴法宝（优先选取战力最低的英雄）',
    yes: '抢来穿',
    space: 0,
  },
};

const rowParts = {
  slot: FabaoGrid,
  boxHead: Image,
  imgHead: Image,
  txtName: Label,
};

/** Asks before a preset is put on only in part (1), or at the cost of other heroes (2). */
export class FabaoPresetAlert extends panel({
  scene: 'ui/panel/hero/equip/FabaoPresetAlert.scene',
  res: ['ui/com/hero.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { txtAsk: HtmlText, list: rows(rowParts), ...all(Button, 'btnYes', 'btnNo') },
}) {
  private type = 1;
  private rows: readonly Row[] = [];
  private onConfirm: (() => void) | undefined;

  show(type: number, rows: readonly Row[], onConfirm: () => void) {
    this.type = type;
    this.rows = rows;
    this.onConfirm = onConfirm;
    this.open();
  }

  protected override init() {
    const { list, btnYes, btnNo } = this.ui;
    list.renderHandler = (cell, _index, row) => drawRow(cell, row as Row);
    btnNo.onClick = () => this.close();
    btnYes.onClick = () => {
      this.onConfirm?.();
      this.close();
    };
  }

  protected override draw() {
    const { ui, rows } = this;
    const { text, yes, space } = questions[this.type];
    ui.txtAsk.html = text;
    ui.btnYes.label = yes;
    ui.list.spaceY = space;
    ui.list.array = rows;
    ui.list.scrollTo(0);
  }

  protected override onClose() {
    this.onConfirm = undefined;
  }
}

function drawRow(cell: Node, { treasure, icon, name = '' }: Row) {
  const { slot, boxHead, imgHead, txtName } = controlsIn(cell, rowParts);
  slot.data = treasure;
  boxHead.visible = icon !== undefined;
  imgHead.skin = icon === undefined ? '' : urlHead(icon);
  txtName.text = name;
}

register({ FabaoPresetAlert });
