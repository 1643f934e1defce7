import { all, getLang, once, panels, widget } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { Button, Label, Node } from '../../../engine/ui';
import type { MagicseaStaraddTier } from '../../../net/wire/records';

/** A level that lacks stars, and the way into its fight. */
export class JiuTianRewardSub extends widget({
  scene: 'ui/panel/copy/jiutian/JiuTianRewardSub.scene',
  controls: { ...all(Node, 'imgStar1', 'imgStar2', 'imgStar3'), txtLevel: Label, btnGo: Button },
}) {
  onGo: (() => void) | undefined;

  private chapterID = 0;
  private level: MagicseaStaraddTier | undefined;

  show(chapterID: number, level: MagicseaStaraddTier) {
    this.chapterID = chapterID;
    this.level = level;
    this.redraw();
  }

  protected override init() {
    const fight = () => {
      this.onGo?.();
      panels.CombatReady.show(CombatType.COMBAT_TYPE2, `${this.chapterID}|${this.level?.lv}`);
    };
    once(this.ui.btnGo, fight, 'GC_COMBAT_READY');
  }

  protected override draw() {
    const { ui, chapterID, level } = this;
    if (!level) return;
    [ui.imgStar1, ui.imgStar2, ui.imgStar3].forEach((star, index) => {
      star.visible = index < level.nowCnt;
    });
    ui.txtLevel.text = getLang('关卡{1}-{2}', [chapterID, level.lv]);
  }
}
