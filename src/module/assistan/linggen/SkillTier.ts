import { getLang } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { SkillInfo } from '../../../net/wire/records';

const INSET = 24;
const MARGIN = 30;
const TEXT_Y = 52;

/** What a skill does from so many stars on. What is yet to come is grey. */
export class SkillTier extends Node {
  constructor({ desc }: SkillInfo, star: number, isReached: boolean, width: number) {
    super();
    const ground = this.addChild(new Image(`ui/com/hero/faxiang/bg${isReached ? 1 : 2}.png`));
    const title = getLang('【{1}星激活 】', [star]);
    set(this.addChild(new Label()), { text: title, x: INSET - 10, y: 16, fontSize: 24, color: '#998b6b' });
    const text = set(this.addChild(new HtmlText()), { x: INSET, y: TEXT_Y, width: width - INSET - MARGIN });
    set(text, { fontSize: 24, color: '#685031', wordWrap: true, leading: 4, html: desc });
    text.gray = !isReached;
    this.setSize(width, TEXT_Y + text.contentHeight + 22);
    set(ground, { sizeGrid: '24,24,24,24', width, height: this.height });
  }
}
