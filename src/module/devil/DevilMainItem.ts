import { countDown } from '../../core/Countdown';
import { setBarWidth } from '../../core/display/bar';
import { urlHead } from '../../core/Skins';
import { all, getLang, widget } from '../../core/screen';
import { Image, Label, Node } from '../../engine/ui';
import type { DevilBossEntry } from '../../net/wire/records';

const BAR = 160;

/** A demon boss in the list of them all. */
export class DevilMainItem extends widget({
  scene: 'ui/panel/devil/DevilMainItem.scene',
  controls: {
    ...all(Image, 'imgHead', 'imgHp'),
    ...all(Label, 'txtName', 'txtHp', 'txtTime'),
    ...all(Node, 'boxHp', 'imgDead', 'imgLine'),
  },
}) {
  private boss: DevilBossEntry | undefined;
  private isFirst = false;

  /** Its `reviveTime` is a moment in ms. */
  setData(boss: DevilBossEntry, isFirst: boolean) {
    this.boss = boss;
    this.isFirst = isFirst;
    this.redraw();
  }

  protected override draw() {
    const { ui, boss } = this;
    if (!boss) return;
    const isAlive = boss.hpRate > 0;
    ui.imgHead.skin = urlHead(boss.icon);
    ui.imgHead.gray = !isAlive;
    ui.imgDead.visible = !isAlive;
    ui.imgLine.visible = !this.isFirst;
    ui.txtName.text = getLang('{1}（{2}级）', [boss.name, boss.lv]);
    ui.boxHp.visible = isAlive;
    ui.txtHp.text = `${boss.hpRate}%`;
    setBarWidth(ui.imgHp, (BAR * boss.hpRate) / 100);
    countDown(ui.txtTime, isAlive ? -1 : boss.reviveTime, { text: '刷新时间：{1}' });
  }
}
