import { controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { timers } from '../../../engine/timers';
import { Image, Label, type Node, ScrollPanel } from '../../../engine/ui';
import type { TaskAttrInfo } from '../../../net/wire/records';
import { TaskChapterItem } from './TaskChapterItem';
import { type BonusRow, bonusRows } from './taskRules';

const STEP = 100;
/** Where a chapter's line ends, below its upper edge. */
const FOOT = 70;
const LINE_TOP = 40;
/** So much of the past chapters stays in sight. */
const PAST = 200;

const bonusParts = { txtName: Label, txtNow: Label, imgArrow: Image, txtNext: Label };

/** What each chapter adds to the heroes. */
export class TaskMainAttrPanel extends panel({
  scene: 'ui/panel/mainUI/task/TaskMainAttrPanel.scene',
  res: ['ui/com/mainTask.atlas'],
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: { panel: ScrollPanel, imgLine: Image, imgDone: Image, txtTitle: Label, list: rows(bonusParts) },
}) {
  private chapters: readonly TaskAttrInfo[] = [];
  private present = 0;
  private chosen = 0;
  private items: TaskChapterItem[] = [];

  GC_TASK_ATTR_QUERY(chapters: readonly TaskAttrInfo[], present: number) {
    this.chapters = chapters;
    this.present = present;
  }

  protected override init() {
    this.ui.list.renderHandler = drawBonus;
  }

  protected override onShow() {
    this.chosen = Math.max(0, Math.min(this.present, this.chapters.length) - 1);
    timers.frames(1, this, this.showPresent);
  }

  protected override draw() {
    this.drawChapters();
    this.choose(this.chosen);
  }

  private drawChapters() {
    const { panel, imgLine, imgDone } = this.ui;
    for (const item of this.items) TaskChapterItem.put(item);
    this.items = this.chapters.map((chapter, index) => {
      const item = panel.content.addChild(TaskChapterItem.take()).setPos(0, STEP * index);
      item.show(chapter, chapter.chapterID <= this.present);
      item.onClick = () => this.choose(index);
      return item;
    });
    const footOf = (index: number) => Math.max(0, STEP * index + FOOT - LINE_TOP);
    imgLine.height = footOf(this.chapters.length - 1);
    imgDone.height = footOf(Math.min(this.present, this.chapters.length) - 1);
  }

  private choose(index: number) {
    const { txtTitle, list } = this.ui;
    this.items[this.chosen]?.select(false);
    this.items[index]?.select(true);
    this.chosen = index;
    const chapter = this.chapters[index];
    if (!chapter) {
      list.array = [];
      return;
    }
    const isMost = index === this.chapters.length - 1 && chapter.chapterID <= this.present;
    txtTitle.text = chapter.name + (isMost ? getLang('(已满级)') : '');
    list.array = bonusRows(
      chapter,
      this.chapters.find(({ chapterID }) => chapterID === this.present),
    );
  }

  private showPresent() {
    this.ui.panel.scrollValue = STEP * (this.present - 1) - PAST;
  }
}

function drawBonus(cell: Node, _index: number, { name, now, next }: BonusRow) {
  const { txtName, txtNow, imgArrow, txtNext } = controlsIn(cell, bonusParts);
  txtName.text = name;
  txtNow.text = now;
  txtNext.text = next;
  imgArrow.visible = next !== '';
}

register({ TaskMainAttrPanel });
