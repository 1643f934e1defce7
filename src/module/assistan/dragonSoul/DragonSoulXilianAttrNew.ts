import { all, isWaiting, onceAtATime, panel, register, seeFirst } from '../../../core/screen';
import { Button, Image } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LonghunXilianAutoInfo, XilianAttrZdl } from '../../../net/wire/records';
import { compareLines, turnRing } from './rerollRules';
import { nextLines, nowLines, SoulLine } from './SoulLine';
import { soulAtlases } from './SoulPage';

const KEEP_NONE = 0;
const dotNames = ['dot1', 'dot2', 'dot3', 'dot4', 'dot5'] as const;
/** From one dot to the next. */
const DOT_STEP = 34;

/** The results of the automatic reroll that fit. The player takes one of them, or leaves his dragon soul as it is. */
export class DragonSoulXilianAttrNew extends panel({
  scene: 'ui/panel/assistan/dragonSoul/DragonSoulXilianAttrNew.scene',
  res: soulAtlases,
  name: 'dragonSoulXilianAttrNew',
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(SoulLine, ...nowLines, ...nextLines),
    ...all(Button, 'btnCancel', 'btnReplace', 'btnLeft', 'btnRight'),
    ...all(Image, ...dotNames),
  },
}) {
  private curPos = 0;
  private hits: readonly LonghunXilianAutoInfo[] = [];
  private attrs: readonly XilianAttrZdl[] = [];
  private curIndex = 0;
  private isDecided = false;

  GC_LONGHUN_XILIAN_AUTO_DO(curPos: number, hits: readonly LonghunXilianAutoInfo[], attrs: readonly XilianAttrZdl[]) {
    if (!hits.length || this.isOpen) return 'settled';
    this.curPos = curPos;
    this.hits = hits;
    this.attrs = attrs;
    this.curIndex = 0;
    this.isDecided = false;
  }

  /** Only a decision ends it. One that the server refuses must not keep the player here for good. */
  override onBgTouch() {
    if (this.isDecided && !isWaiting(this)) this.close();
  }

  protected override init() {
    const { btnCancel, btnReplace, btnLeft, btnRight } = this.ui;
    // Whoever has decided can't change his mind while the answer is on its way.
    btnReplace.onClick = onceAtATime(this, () => this.take(this.curID), 'GC_LONGHUN_XILIAN_AUTO_CHOOSE');
    btnCancel.onClick = onceAtATime(this, () => this.refuse(), 'GC_LONGHUN_XILIAN_AUTO_CHOOSE');
    btnLeft.onClick = () => this.turn(-1);
    btnRight.onClick = () => this.turn(1);
  }

  protected override draw() {
    const { hits, attrs, curIndex, ui } = this;
    const fresh = hits[curIndex]?.attrs ?? [];
    nowLines.forEach((name, index) => {
      const [now, next] = [attrs[index], fresh[index]];
      ui[name].show(now);
      ui[nextLines[index]].show(next, { change: now && next && compareLines(now, next) });
    });
    for (const button of [ui.btnCancel, ui.btnReplace]) seeFirst(button, hits[curIndex]);
    ui.btnLeft.visible = hits.length > 1;
    ui.btnRight.visible = hits.length > 1;
    this.drawDots();
  }

  private drawDots() {
    const count = Math.min(this.hits.length, dotNames.length);
    dotNames.forEach((name, index) => {
      const dot = this.ui[name];
      dot.visible = index < count;
      dot.skin = `ui/com/assistan/dragonSoul/icon_yuandian${index === this.curIndex ? 1 : 2}.png`;
      dot.x = ((dot.parent?.width ?? 0) - dot.width) / 2 + (index - (count - 1) / 2) * DOT_STEP;
    });
  }

  private turn(way: 1 | -1) {
    this.curIndex = turnRing(this.curIndex, way, this.hits.length);
    this.redraw();
  }

  /** Each result is refused by itself; with the last one the dragon soul stays as it is. */
  private refuse() {
    if (this.hits.length <= 1) return this.take(KEEP_NONE);
    this.hits = this.hits.filter((_hit, index) => index !== this.curIndex);
    this.curIndex = 0;
    this.redraw();
  }

  private take(id: number | undefined) {
    if (id === undefined) return;
    this.isDecided = true;
    MsgSender.CG_LONGHUN_XILIAN_AUTO_CHOOSE(this.curPos, id);
  }

  private get curID() {
    return this.hits[this.curIndex]?.id || undefined;
  }
}

register({ DragonSoulXilianAttrNew });
