import { panel, register, rows } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple } from '../../net/wire/records';
import { Encounter } from './Encounter';
import { MazeCampsiteItem } from './MazeCampsiteItem';
import { narrow } from './narrow';

/** Heroes who have made camp; one of them comes along. */
export class MazeCampsitePanel extends panel(
  {
    scene: 'ui/panel/maze/MazeCampsitePanel.scene',
    controls: { list: rows(MazeCampsiteItem), btnOK: Button },
  },
  Encounter,
) {
  private id = 0;
  private heroes: readonly HeroSimple[] = [];
  private canChoose = false;
  private chosen: HeroSimple | undefined;
  private fullWidth = 0;

  GC_TJMAZE_HELP_QUERY(id: number, heroes: readonly HeroSimple[], type: number) {
    if (this.isToldAgain) return 'settled';
    this.id = id;
    this.heroes = heroes;
    this.canChoose = type === 1;
    this.chosen = undefined;
  }

  protected override init() {
    const { list, btnOK } = this.ui;
    this.fullWidth = list.width;
    list.renderHandler = (row: MazeCampsiteItem, index, hero: HeroSimple) => {
      row.setData(hero, hero === this.chosen);
      row.onLook = () => MsgSender.CG_TJMAZE_HELP_HERO_QUERY(this.id, index + 1);
    };
    list.mouseHandler = (kind, index) => {
      if (kind !== 'click') return;
      this.chosen = this.heroes[index];
      list.refresh();
    };
    btnOK.onClick = () => this.choose();
  }

  protected override onShow() {
    this.chosen = undefined;
  }

  protected override draw() {
    this.ui.list.array = this.heroes;
    narrow(this.ui.list, this.fullWidth);
    this.ui.btnOK.visible = this.canChoose;
  }

  private choose() {
    if (!this.chosen) return FloatTip.add('请选择英雄');
    MsgSender.CG_TJMAZE_HELP_SELECT(this.chosen.id);
    this.close();
  }
}

register({ MazeCampsitePanel });
