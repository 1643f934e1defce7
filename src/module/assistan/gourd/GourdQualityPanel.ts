import { getLang } from '../../../core/LangManager';
import { lastIndexOf } from '../../../core/lists';
import { panel, register } from '../../../core/panel';
import { greenColor } from '../../../core/text';
import { ScrollPanel } from '../../../engine/controls/ScrollPanel';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import type { BaoyuQualityInfo } from '../../../net/wire/records';
import { AssistantHelper } from '../AssistantHelper';
import { gourdAtlases, urlGourd } from './gourdPictures';

const WIDTH = 608;
const GAP = 10;
const PLAIN = '#5f5c56';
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
    const area = ui.panel;
    ui.txtTitle.text = AssistantHelper.bases.find(({ baoYuID }) => baoYuID === this.baoYuID)?.name ?? '';
    for (const old of area.content.children.slice()) old.destroy();
    const reached = lastIndexOf(levels, (level) => level.lv <= lv);
    let y = 0;
    levels.forEach((level, index) => {
      const color = index === reached ? greenColor : level.lv > lv ? AHEAD : PLAIN;
      const block = area.content.addChild(makeBlock(level, level.lv <= lv, color));
      block.y = y;
      y += block.height + GAP;
    });
    area.scrollValue = 0;
  }
}

function makeBlock({ lv, title, titleColor, tip }: BaoyuQualityInfo, isReached: boolean, color: string) {
  const block = new Node();
  const ground = block.addChild(new Image(`ui/com/common/cm_bg_yulan_${isReached ? 1 : 2}.png`));
  const text = { fontSize: 22, height: 30, valign: 'middle' } as const;
  const caption = set(block.addChild(new Label()), text, { text: getLang('{1}级', [lv]), x: 17, y: 8, color: PLAIN });
  const plate = block.addChild(new Image(urlGourd('h_label', titleColor))).setSize(110, 30);
  plate.setPos(caption.x + caption.textWidth + 12, 8);
  set(plate.addChild(new Label()), text, { text: title, width: 110, align: 'center', color: '#ffffff', fit: true });
  const desc = set(block.addChild(new HtmlText()), {
    x: 18,
    y: 57,
    width: WIDTH - 34,
    fontSize: 22,
    leading: 6,
    color,
  });
  desc.html = tip;
  const size = { width: WIDTH, height: desc.contentHeight + 69 };
  set(ground, { sizeGrid: '50,24,20,28' }, size);
  return set(block, size);
}

register({ GourdQualityPanel });

declare module '../../../core/panel' {
  interface Panels {
    GourdQualityPanel: GourdQualityPanel;
  }
}
