import { getLang, widget } from '../../../core/screen';
import { font, txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Label } from '../../../engine/ui';
import type { RoleBase, UnionBossHurt } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';

/** A line that flies across the screen: who has struck how hard. */
export class ClanBossHurtItem extends widget({
  scene: 'ui/panel/clan/clanBoss/ClanBossHurtItem.scene',
  controls: { head: RoleHead, txtName: Label, txtHurt: HtmlText },
}) {
  private role: RoleBase | undefined;
  private text = '';

  setData({ roleBase, hurt }: UnionBossHurt) {
    this.show(roleBase, getLang('造成{1}伤害', [bright(hurt)]));
  }

  setData2(role: RoleBase, prefix: string, hurt: number) {
    this.show(role, getLang('{1}造成{2}伤害', [prefix, bright(hurt)]));
  }

  protected override draw() {
    const { head, txtName, txtHurt } = this.ui;
    head.isClick = false;
    head.data = this.role ?? null;
    set(txtName, { raw: true, fit: true, text: this.role?.name ?? '' });
    txtHurt.html = this.text;
  }

  private show(role: RoleBase, text: string) {
    this.role = role;
    this.text = text;
    this.redraw();
  }
}

const bright = (hurt: number) => font(txtNum(hurt), '#d45d55', 20);
