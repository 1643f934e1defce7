import { getLang, panel, register } from '../../../../core/screen';
import { font } from '../../../../core/text';
import { Button, HtmlText } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { HeroSimple } from '../../../../net/wire/records';
import { HeroHeadList } from '../../../comp/head/HeroHeadList';
import { heroOf } from '../../../comp/head/headLook';

/** Lets the player choose the hero for whom he wishes. Holding a head tells more of its hero. */
export class WishSelectPanel extends panel({
  scene: 'ui/panel/yunying/huodong/wish/WishSelectPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { list: HeroHeadList, txtCnt: HtmlText, btnOK: Button },
}) {
  private heroes: readonly HeroSimple[] = [];
  private chosen: HeroSimple | undefined;
  private onChoice: (hero: HeroSimple | undefined) => void = () => {};

  show(heroes: readonly HeroSimple[], chosenID: number, onChoice: (hero: HeroSimple | undefined) => void) {
    this.heroes = heroes;
    this.chosen = heroes.find(({ id }) => id === chosenID);
    this.onChoice = onChoice;
    this.open();
  }

  protected override init() {
    const { list, btnOK } = this.ui;
    list.showName = true;
    list.marksOf = (entry) => ({ select: heroOf(entry) === this.chosen });
    list.onTap = (entry) => {
      this.chosen = heroOf(entry);
      this.redraw();
    };
    list.onHold = (entry) => {
      const { id, star, lv } = heroOf(entry);
      MsgSender.CG_HERO_VIEW(id, star, lv);
    };
    btnOK.onClick = () => {
      this.close();
      this.onChoice(this.chosen);
    };
  }

  protected override onShow() {
    this.ui.list.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, heroes, chosen } = this;
    ui.list.dataSource = heroes;
    ui.txtCnt.html = getLang('已选择：{1}', [font(chosen ? '1/1' : '0/1', chosen ? '#0f6a64' : '#bd4b50')]);
  }
}

register({ WishSelectPanel });
