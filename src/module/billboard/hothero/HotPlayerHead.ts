import { getLang, Picture, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/ui';
import type { HotHeroInfo } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { showHeat } from './HotHeroHead';

/** One of the three players who lead. */
export class HotPlayerHead extends widget({
  scene: 'ui/panel/billboard/hothero/HotPlayerHead.scene',
  controls: { head: RoleHead, txtName: Label, imgRank: Picture, txtRank: Label },
}) {
  /** His card has been asked for. */
  onLook: (() => void) | undefined;

  private player: HotHeroInfo | null = null;
  private rank = 1;

  /** Nobody holds the place if there is none. */
  set data(player: HotHeroInfo | null) {
    this.player = player;
    this.redraw();
  }

  setRank(rank: number) {
    this.rank = rank;
    this.redraw();
  }

  protected override init() {
    this.ui.head.on('click', () => this.player && this.onLook?.());
  }

  protected override draw() {
    const { ui, player, rank } = this;
    ui.head.data = player?.roleBase ?? null;
    set(ui.txtName, { raw: true, fit: true, text: player?.roleBase.name ?? getLang('虚位以待') });
    showHeat(ui.imgRank, ui.txtRank, rank);
  }
}
