import { getLang, widget } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Button, Image, Label } from '../../../engine/ui';
import type { TutengZhuzhanHero } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';

/** A place for a hero whom a spirit assists, with the mark that tells whether a saint commands him. */
export class HeroSeat extends widget({
  scene: 'client/assistan/lingshi/HeroSeat.scene',
  controls: { imgFrame: Image, head: HeroHead, txtLock: Label, imgRed: Image, imgCommand: Button },
}) {
  /** The mark was pressed. */
  onCommand: (() => void) | undefined;

  private seat: TutengZhuzhanHero | undefined;
  private command: number | undefined;
  private hasRed = false;

  /** `command` is the saint's flag; ordinary spirits have none. */
  show(seat: TutengZhuzhanHero | undefined, command: number | undefined, hasRed: boolean) {
    this.seat = seat;
    this.command = command;
    this.hasRed = hasRed;
    this.visible = seat !== undefined;
    this.redraw();
  }

  protected override init() {
    const { head, imgCommand } = this.ui;
    head.mouseEnabled = false;
    imgCommand.on('click', (press: Press) => {
      this.onCommand?.();
      press.stop();
    });
  }

  protected override draw() {
    const { seat, command, ui } = this;
    if (!seat) return;
    const isLocked = seat.star > 0;
    ui.imgFrame.skin = `ui/com/assistan/lingshi/yxpy_frame_${isLocked ? 'lock' : 'add'}.png`;
    ui.txtLock.text = isLocked ? getLang('{1}星解锁', [seat.star]) : '';
    const hero = (!isLocked && HeroData.getHeroByUuid(seat.heroUuid)) || null;
    set(ui.head, { visible: hero !== null, data: hero });
    ui.imgRed.visible = this.hasRed;
    set(ui.imgCommand, { visible: command !== undefined && !isLocked, gray: command === 0 });
  }
}
