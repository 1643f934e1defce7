import { setBarWidth } from '../../../core/display/bar';
import { getLang } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { AttrSet } from '../../../data/AttrSet';
import type { Label } from '../../../engine/ui';
import type { HeroDetailInfo } from '../../../net/wire/records';
import { BaseComp } from '../../comp/base/BaseComp';
import type { RolePosition } from '../../comp/feature/RolePosition';
import type { Skills } from '../../comp/skill/Skills';
import type { HeroStars } from '../../comp/star/HeroStars';
import { expLength } from '../heroRules';

/** Health, attack and both defences. */
const shownAttrs = [101, 102, 103, 104];

/** What a hero is worth, in one block. */
export class HeroAttr extends BaseComp {
  override onAwake() {
    this.text('txtExp').visible = false;
    const sign = this.getObject('imgQuality');
    if (sign) sign.onClick = () => FloatTip.add('资质越高，成长属性越好');
  }

  /** The player's own figure tells how much experience it has. */
  set isLeader(isLeader: boolean) {
    this.text('txtExp').visible = isLeader;
  }

  set data(detail: HeroDetailInfo) {
    const { heroSimple: hero, maxLv, nowExp, needExp } = detail;
    const [cap, exp] = [this.text('txtMaxLv'), this.text('txtExp')];
    this.text('txtLv').text = hero.lv;
    cap.text = getLang('{1}级', [maxLv ? `/${maxLv}` : '']);
    this.text('txtQuality').text = hero.quality;
    exp.text = `(${nowExp}/${needExp})`;
    exp.x = cap.x + cap.textWidth;
    setBarWidth(this.getObject('imgExp')!, expLength(detail));
    (this.getObject('position') as RolePosition).data = detail.biaoQian;
    const stars = this.getObject('stars') as HeroStars;
    stars.align = 'left';
    stars.data = hero.star;
    this.drawAttrs(new AttrSet(detail.attrs));
    const skills = this.getObject('skills') as Skills;
    skills.data = [...detail.skillList, ...detail.beSkill];
    skills.lock = true;
    skills.bottomText = true;
  }

  private drawAttrs(attrs: AttrSet) {
    shownAttrs.forEach((id, index) => {
      this.text(`txtName${index + 1}`).text = attrs.getName(id) ?? '';
      this.text(`txtValue${index + 1}`).text = attrs.getValue(id);
    });
  }

  private text(name: string) {
    return this.getObject(name) as Label;
  }
}
