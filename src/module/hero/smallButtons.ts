import { SAINTS } from '../../core/Skins';
import { all, type Ui } from '../../core/screen';
import { set } from '../../engine/set';
import { Button } from '../../engine/ui';
import type { HeroSimple } from '../../net/wire/records';

// The small buttons of the detail page: what else can be done with a hero.

export const smallControls = all(Button, 'btnLock', 'btnRebirth', 'btnRollback', 'btnStory', 'btnSkin');

const PLACE = { x: 9, step: 67 };

/** Only those that the hero has are shown, side by side. */
export function drawSmallButtons(ui: Ui<typeof smallControls>, hero: HeroSimple, hasSkins: boolean) {
  const isSaint = hero.camp === SAINTS;
  set(
    ui.btnLock,
    hero.isLock
      ? { skin: 'ui/com/hero/yxpy_icon_xiao0.png', label: '解锁' }
      : { skin: 'ui/com/hero/yxpy_icon_xiao00.png', label: '锁定' },
  );
  const buttons: [Button, isShown: boolean][] = [
    [ui.btnLock, true],
    [ui.btnRebirth, !isSaint],
    [ui.btnRollback, !isSaint],
    [ui.btnStory, true],
    [ui.btnSkin, hero.colorBiaoQian !== 0 && hasSkins],
  ];
  let x = PLACE.x;
  for (const [button, isShown] of buttons) {
    button.visible = isShown;
    if (!isShown) continue;
    button.x = x;
    x += PLACE.step;
  }
}
