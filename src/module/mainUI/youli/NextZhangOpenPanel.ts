import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { enter } from '../../../core/Entrance';
import { Global } from '../../../core/Global';
import { all, getLang, panel, register } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { toChinesNum } from '../../../core/text';
import { frame } from '../../../engine/frame';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { tweens } from '../../../engine/tweens';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { BattleChapterInfo } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';

/** Nobody misses the beginning of a chapter by a tap. */
const LEAST_MS = 2000;
const GUIDE_MS = 150;
const NAME_MS = 540;
/** Between one character of the name and the next. */
const STEP_MS = 240;
const STAMP_MS = 400;
const STAMP = { x: 260, y: 616 };

/** What is written one below the other: characters, or in other scripts words, in as many lines as there are. */
function partsOf(name: string) {
  if (/\p{Script=Han}/u.test(name)) return [...name];
  const words = name.split(' ');
  const each = Math.ceil(words.length / 4);
  return [0, 1, 2, 3].map((line) => words.slice(line * each, (line + 1) * each).join(' '));
}

/** The name of a chapter. If the player comes to a new one, it is written before his eyes. */
export class NextZhangOpenPanel extends panel({
  scene: 'ui/panel/mainUI/youli/NextZhangOpenPanel.scene',
  name: 'nextZhang',
  mask: 0.7,
  dialog: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBg', 'imgWan'),
    ...all(Label, 'txtChapter', 'txtName1', 'txtName2', 'txtName3', 'txtName4'),
    ...all(Node, 'box', 'txtBox1', 'txtBox2', 'txtBox3', 'txtBox4'),
  },
}) {
  private chapter = new BattleChapterInfo();
  private startTime = 0;

  show(chapterID: number) {
    MsgSender.CG_BATTLE_CHAPTER_QUERY(chapterID);
  }

  /** Shows it also if the player has closed the name of another one meanwhile: he is about to enter this one. */
  GC_BATTLE_CHAPTER_QUERY(chapter: BattleChapterInfo) {
    this.chapter = chapter;
  }

  onGo() {
    MsgSender.CG_BATTLE_CHAPTER_NEXTGO();
  }

  override onBgTouch() {
    if (frame.now - this.startTime >= LEAST_MS) this.close();
  }

  protected override init() {
    for (const label of [this.ui.txtChapter, ...this.labels]) set(label, { font: Global.font2, fit: 'whole' });
    this.onClick = () => this.onBgTouch();
  }

  protected override onShow() {
    const { chapterID, name, canGo } = this.chapter;
    const { txtChapter } = this.ui;
    this.clear();
    txtChapter.text = getLang('第{1}回', [toChinesNum(chapterID)]);
    if (canGo) this.begin(partsOf(name));
    else {
      this.startTime = frame.now - LEAST_MS;
      this.showLetters(partsOf(name));
    }
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.NEXT_ZHANG_OPEN), { key: 'guide' });
  }

  protected override onClose() {
    this.clear();
    GuideManager.check(GuideEvent.NEXT_ZHANG_CLOSE);
  }

  private get labels() {
    const { txtName1, txtName2, txtName3, txtName4 } = this.ui;
    return [txtName1, txtName2, txtName3, txtName4];
  }

  private get boxes() {
    const { txtBox1, txtBox2, txtBox3, txtBox4 } = this.ui;
    return [txtBox1, txtBox2, txtBox3, txtBox4];
  }

  private clear() {
    const { box, imgBg, imgWan, txtChapter } = this.ui;
    timers.clearAll(this);
    for (const part of [imgWan, txtChapter, ...this.boxes]) tweens.stop(part);
    set(imgBg, { visible: true, alpha: 1 });
    set(imgWan, { ...STAMP, scaleX: 1, scaleY: 1, alpha: 1, visible: false });
    set(txtChapter, { text: '', alpha: 1 });
    for (const part of this.boxes) set(part, { alpha: 1, scaleX: 1, scaleY: 1 });
    for (const label of this.labels) label.text = '';
    attach(box, 'scroll', null);
  }

  private begin(name: readonly string[]) {
    const { box, imgBg, txtChapter } = this.ui;
    this.startTime = frame.now;
    this.onGo();
    imgBg.visible = false;
    enter(txtChapter, { alpha: 0 }, { ms: 1200, alpha: 1 });
    const place = { x: box.width / 2 + 8, y: 1328, above: 1 };
    attach(box, 'scroll', { effect: 602004, first: ActionName.ANIMATION, action: ActionName.STAND, ...place });
    for (const part of this.boxes) part.alpha = 0;
    timers.once(NAME_MS, this, () => this.writeName(name), { key: 'name' });
    timers.once(name.length * STEP_MS + STAMP_MS, this, this.stamp);
  }

  private writeName(name: readonly string[]) {
    this.showLetters(name);
    this.boxes.forEach((box, index) => {
      const steps = { wait: index * STEP_MS, ms: 120, alpha: 1, scale: 1.08 };
      if (name[index]) enter(box, { alpha: 0, scale: 0.8 }, steps, { ms: 120, scale: 1 });
    });
  }

  private showLetters(name: readonly string[]) {
    this.labels.forEach((label, index) => {
      label.text = name[index] ?? '';
    });
  }

  private stamp() {
    const { imgWan } = this.ui;
    imgWan.visible = true;
    enter(
      imgWan,
      { alpha: 0, scale: 2.5, y: STAMP.y + 100 },
      { ms: 120, alpha: 1, scale: 0.98, y: STAMP.y },
      { ms: 60, scale: 1.05 },
      { ms: 90, scale: 1, y: STAMP.y },
    );
  }
}

register({ NextZhangOpenPanel });
