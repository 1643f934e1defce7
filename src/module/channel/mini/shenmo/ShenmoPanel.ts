import { Area, panel, panels, register, several } from '../../../../core/screen';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { ShenmoLevels } from './ShenmoLevels';
import { ShenmoSignItem } from './ShenmoSignItem';

/** The way up, level by level. Nothing leads back from it. */
export class ShenmoPanel extends panel({
  scene: 'ui/panel/channel/mini/shenmohuanjing/ShenmoPanel.scene',
  res: ['ui/com/copy/shenmo.atlas'],
  full: true,
  loading: true,
  controls: { boxLevels: several(1, Area, ShenmoSignItem) },
}) {
  override onRefresh() {
    this.redraw();
  }

  protected override init() {
    for (const [index, sign] of this.ui.boxLevels.children.entries()) sign.onClick = () => this.play(index + 1);
  }

  protected override draw() {
    for (const [index, sign] of this.ui.boxLevels.children.entries())
      sign.setData(index + 1, index + 1 < ShenmoLevels.nowIndex);
  }

  private play(level: number) {
    if (level > ShenmoLevels.nowIndex) FloatTip.add('先通关前置关卡');
    else panels.ShenmoBattlePanel.show(level);
  }
}

register({ ShenmoPanel });
