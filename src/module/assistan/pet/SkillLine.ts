import { getLang } from '../../../core/LangManager';
import { AttrSet } from '../../../data/AttrSet';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import type { AttrPair, PetSkillInfo } from '../../../net/wire/records';

const WIDTH = 608;
const TOP = 59;
const ROW = 37;
const COLUMNS = [18, 322];
const PLAIN = '#5f5c56';

/** What one star brings: a skill, or attributes. Stars that are yet to come are grey. */
export class SkillLine extends Node {
  private readonly ground = this.addChild(new Image());

  constructor({ star, desc, attrs, isSkill }: PetSkillInfo, isReached: boolean) {
    super();
    const caption = this.text(getLang('{1}星激活', [star]), 17, 10, PLAIN);
    if (isSkill) this.addTag(17 + caption.textWidth + 10);
    const height = isSkill ? this.addDesc(desc) + 69 : this.addAttrs(attrs);
    this.setSize(WIDTH, height);
    this.ground.skin = `ui/com/common/cm_bg_yulan_${isReached ? 1 : 2}.png`;
    set(this.ground, { sizeGrid: '50,24,20,28', width: WIDTH, height });
    this.gray = !isReached;
  }

  private text(text: string, x: number, y: number, color: string) {
    return set(this.addChild(new Label()), { text, x, y, color, fontSize: 22 });
  }

  private addTag(x: number) {
    const tag = this.addChild(new Image('ui/com/assistan/pet/lt_frame_wzdi.png')).setSize(60, 29).setPos(x, 8);
    const word = { text: '技能', fontSize: 20, color: '#d9d8ce', width: 60, height: 29 };
    set(tag.addChild(new Label()), word, { align: 'center', valign: 'middle' } as const);
  }

  private addDesc(html: string) {
    const look = { x: 18, y: TOP, width: 574, fontSize: 22, color: '#685031', leading: 6 };
    return set(this.addChild(new HtmlText()), look, { html }).contentHeight;
  }

  private addAttrs(attrs: readonly AttrPair[]) {
    attrs.forEach(({ key, value }, index) => {
      const y = TOP + ROW * Math.floor(index / COLUMNS.length);
      const name = this.text(`${AttrSet.getKey(key) ?? ''}+`, COLUMNS[index % COLUMNS.length], y, PLAIN);
      this.text(AttrSet.getValue(key, value), name.x + name.textWidth, y, '#508769');
    });
    const rows = Math.ceil(attrs.length / COLUMNS.length);
    return rows ? TOP + ROW * (rows - 1) + 38 : 38;
  }
}
