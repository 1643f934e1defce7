import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { all, getLang, widget } from '../../../core/screen';
import { font, greenColor, toDateTwo } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Label, Node } from '../../../engine/ui';
import { LookCell, lookMarks } from './LookCell';
import { bonusLines, type Look, NEVER, stateColor } from './looks';

/** A title to choose. */
export class LookTitle extends widget(
  {
    scene: 'client/roleInfo/LookTitle.scene',
    controls: {
      ...lookMarks,
      boxTitle: Node,
      ...all(HtmlText, 'txtTime', 'txtCondition'),
      ...all(Label, 'txtAttr1', 'txtAttr2'),
    },
  },
  LookCell,
) {
  protected override init() {
    for (const text of [this.ui.txtTime, this.ui.txtCondition])
      set(text, { fontSize: 22, color: '#66635e', fit: true });
  }

  protected override drawLook(title: Look) {
    const { ui } = this;
    const { effect, isOwned, end, condition } = title;
    ui.boxTitle.gray = !isOwned;
    attach(ui.boxTitle, 'title', effect && { effect, action: ActionName.ANIMATION, x: 130, y: 90, scale: 1.1 });
    const left = end === NEVER ? getLang('永久') : toDateTwo(Math.max(0, end - Date.now()));
    ui.txtTime.html = isOwned ? getLang('剩余时间：') + font(left, greenColor) : '';
    ui.txtCondition.html = getLang('激活条件：') + font(condition, stateColor(title));
    const [first = '', second = ''] = bonusLines(title, '+').map((line) => getLang('全体') + line);
    ui.txtAttr1.text = first;
    ui.txtAttr2.text = second;
  }
}
