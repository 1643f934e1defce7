import { attach } from '../../../core/Attach';
import { enter } from '../../../core/Entrance';
import { Area, all, getLang, panel, panels, register } from '../../../core/screen';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { type ItemData, TaskAttrInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { growthRows } from './taskRules';

/** The next chapter begins: what it adds to the old one. */
export class TaskMainActivePanel extends panel({
  scene: 'ui/panel/mainUI/task/TaskMainActivePanel.scene',
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: {
    boxRows: Area,
    ...all(Node, 'boxLight', 'boxTitle'),
    box: Area,
    ...all(Label, 'txtOld', 'txtOldName', 'txtNew', 'txtNewName'),
    ...all(Node, 'row1', 'row2', 'row3', 'row4'),
    ...all(Label, 'txtName1', 'txtName2', 'txtName3', 'txtName4'),
    ...all(Label, 'txtNow1', 'txtNow2', 'txtNow3', 'txtNow4'),
    ...all(Label, 'txtNext1', 'txtNext2', 'txtNext3', 'txtNext4'),
    ...all(Grid, 'item1', 'item2'),
    imgLock: Image,
    btnGet: Button,
  },
}) {
  private before = new TaskAttrInfo();
  private after = new TaskAttrInfo();
  private items: readonly (ItemData | null)[] = [];
  private isLocked = false;
  private kingType = 0;

  GC_TASK_NEXT(
    before: TaskAttrInfo,
    after: TaskAttrInfo,
    item1: ItemData | null,
    item2: ItemData | null,
    isLocked: number,
    kingType: number,
  ) {
    this.before = before;
    this.after = after;
    this.items = [item1, item2];
    this.isLocked = isLocked === 1;
    this.kingType = kingType;
  }

  protected override init() {
    const { box, btnGet, item1, item2 } = this.ui;
    for (const slot of [item1, item2]) slot.showTip = false;
    box.onClick = () => this.close();
    btnGet.onClick = () => {
      MsgSender.CG_TOWER_KING_QUERY(this.kingType);
      this.close();
    };
  }

  protected override onShow() {
    const { boxLight, boxTitle, boxRows, btnGet } = this.ui;
    attach(boxLight, 'light', null);
    attach(boxLight, 'light', { effect: 601101, first: 0, action: null, x: 320, y: 1410 });
    enter(
      boxTitle,
      { alpha: 0, scale: 0.4 },
      { wait: 240, ms: 90, alpha: 1, scale: 1.2 },
      { ms: 120, scale: 0.9 },
      { ms: 60, scale: 1.05 },
      { ms: 120, scale: 1 },
    );
    boxRows.children.forEach((row, index) => {
      enter(row, { alpha: 0, scaleX: 0.2 }, { wait: 400 + 70 * index, ms: 140, alpha: 1, scaleX: 1 });
    });
    enter(btnGet, { alpha: 0 }, { wait: 850, ms: 90, alpha: 1 });
  }

  protected override draw() {
    const { ui, before, after } = this;
    ui.txtOld.text = getLang('第{1}卦', [before.chapterID]);
    ui.txtOldName.text = before.name;
    ui.txtNew.text = getLang('第{1}卦', [after.chapterID]);
    ui.txtNewName.text = after.name;
    [ui.item1, ui.item2].forEach((slot, index) => {
      slot.data = this.items[index] ?? null;
      slot.visible = slot.data !== null;
    });
    ui.imgLock.visible = this.isLocked && ui.item2.visible;
    this.drawGrowth();
  }

  protected override onClose() {
    panels.TaskMainPanel.playEff();
  }

  private drawGrowth() {
    const { ui } = this;
    const shown = growthRows(this.before, this.after);
    const rows = [
      [ui.txtName1, ui.txtNow1, ui.txtNext1],
      [ui.txtName2, ui.txtNow2, ui.txtNext2],
      [ui.txtName3, ui.txtNow3, ui.txtNext3],
      [ui.txtName4, ui.txtNow4, ui.txtNext4],
    ];
    [ui.row1, ui.row2, ui.row3, ui.row4].forEach((row, index) => {
      const growth = shown[index];
      row.visible = growth !== undefined;
      const { name = '', now = '', next = '' } = growth ?? {};
      [name, now, next].forEach((text, column) => {
        rows[index][column].text = text;
      });
    });
  }
}

register({ TaskMainActivePanel });
