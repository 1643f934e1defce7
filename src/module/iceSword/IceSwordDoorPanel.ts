import { all, controlsIn, getLang, hold, onceAtATime, panel, panels, register } from '../../core/screen';
import { font } from '../../core/text';
import { Button, Label, type Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { IceswordDiffInfo } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';
import { lockOf } from './iceRules';

const parts = { rewards: GridList, txtLock: Label, btnGo: Button };

/** Three doors onto the icy path; the choice holds for the whole run. */
export class IceSwordDoorPanel extends panel({
  scene: 'ui/panel/iceSword/IceSwordDoorPanel.scene',
  res: ['ui/com/iceSword.atlas', 'ui/cn/iceSword.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { ...all(parts, 'door1', 'door2', 'door3') },
}) {
  private list: readonly IceswordDiffInfo[] = [];

  GC_ICESWORD_DIFF_QUERY(list: readonly IceswordDiffInfo[]) {
    this.list = list;
  }

  /** The doors stay as they are while the player looks at them. */
  protected override onShow() {
    const { door1, door2, door3 } = this.ui;
    for (const [index, door] of [door1, door2, door3].entries()) this.drawDoor(door, this.list[index]);
  }

  private drawDoor(door: Node, info: IceswordDiffInfo | undefined) {
    door.visible = info !== undefined;
    if (!info) return;
    const { rewards, txtLock, btnGo } = controlsIn(door, parts);
    const lock = lockOf(info);
    rewards.data = info.showItems;
    txtLock.text = lock;
    btnGo.visible = !lock;
    btnGo.onClick = onceAtATime(this, () => this.choose(info.diff));
  }

  private choose(diff: number) {
    const limit = font(getLang('（灵山问道仅能上阵11星及以上的英雄）'), '#bd4b50', 22);
    const text = getLang('确认后本轮将无法更改难度<br/>{1}', [limit]);
    panels.Alert.open(2, text, () => {
      MsgSender.CG_ICESWORD_DIFF_DO(diff);
      hold(this, 'GC_ICESWORD_DIFF_DO');
    });
  }
}

register({ IceSwordDoorPanel });
