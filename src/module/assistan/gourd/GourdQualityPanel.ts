import { lastIndexOf } from '../../../core/lists';
import { getLang, panel, register } from '../../../core/screen';
import { greenColor } from '../../../core/text';
import { Label, ScrollPanel } from '../../../engine/ui';
import type { BaoyuQualityInfo } from '../../../net/wire/records';
import { AssistantHelper } from '../AssistantHelper';
import { StepBlock, stackBlocks } from '../StepBlock';
import { gourdAtlases, urlGourd } from './gourdPictures';

const PASSED = '#5f5c56';
const AHEAD = '#9f9c91';

/** What each quality of a gourd brings. */
export class GourdQualityPanel extends panel({
  scene: 'ui/panel/assistan/pet/PetSkillDetail.scene',
  res: gourdAtlases,
  name: 'gourdQuality',
  mask: 0.5,
  dialog: true,
  controls: { panel: ScrollPanel, txtTitle: Label },
}) {
  private baoYuID = 0;
  private lv = 0;
  private levels: readonly BaoyuQualityInfo[] = [];

  /** What comes while it is read changes nothing. */
  GC_BAOYU_QUALITY_QUERY(baoYuID: number, lv: number, levels: readonly BaoyuQualityInfo[]) {
    if (this.isOpen) return;
    this.baoYuID = baoYuID;
    this.lv = lv;
    this.levels = levels;
  }

  protected override draw() {
    const { levels, lv, ui } = this;
    ui.txtTitle.text = AssistantHelper.bases.find(({ baoYuID }) => baoYuID === this.baoYuID)?.name ?? '';
    const reached = lastIndexOf(levels, (level) => level.lv <= lv);
    const blocks = levels.map((level, index) => {
      const isReached = level.lv <= lv;
      const block = new StepBlock(getLang('{1}级', [level.lv]), isReached);
      block.addTag(level.title, urlGourd('h_label', level.titleColor), 110);
      const color = index === reached ? greenColor : isReached ? PASSED : AHEAD;
      // The server's text may have colours of its own.
      block.addDesc(level.tip, color).gray = !isReached;
      return block;
    });
    stackBlocks(ui.panel, blocks);
  }
}

register({ GourdQualityPanel });
