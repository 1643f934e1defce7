import { Area, all, controlsIn, Picture, panel, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import type { Press } from '../../../engine/input';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { MagicseaChapter } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { firstShown } from './jiuTianRules';

/** The chapters stand left and right by turns. */
const PLACES = [40, 360];

const EMPTY_BAR = 20;
const FULL_BAR = 125;

const parts = {
  boxMedal: Area,
  imgChest: Picture,
  ...all(Image, 'imgMedal', 'imgBar'),
  ...all(Label, 'txtName', 'txtStars'),
  ...all(Node, 'boxStars', 'imgLock', 'red'),
};

/** All heavens that there are. */
export class JiuTianSelectPanel extends panel({
  scene: 'ui/panel/copy/jiutian/JiuTianSelectPanel.scene',
  res: ['ui/com/jiutian.atlas'],
  name: 'jiutianSelectPanel',
  mask: 1,
  loading: true,
  controls: { list: rows(parts), ...all(Button, 'btnHome', 'btnBack') },
}) {
  /** The furthest that the player may enter. */
  private openID = 0;
  private chapters: readonly MagicseaChapter[] = [];

  GC_MAGICSEA_LIST(openID: number, chapters: readonly MagicseaChapter[]) {
    this.openID = openID;
    this.chapters = chapters;
  }

  GC_MAGICSEA_STARREWARD_GET(chapterID: number, isAllGet: number) {
    const claimed = (chapter: MagicseaChapter) => Object.assign(chapter, { isAllGet, isRed: 0 });
    this.chapters.filter((chapter) => chapter.chapterID === chapterID).forEach(claimed);
    this.redraw();
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (row, index, chapter: MagicseaChapter) => this.drawChapter(row, index, chapter);
    PanelLinks.bind(this.ui, { btnHome: PanelLinks.toHome(), btnBack: () => this.close() });
  }

  protected override draw() {
    const { list } = this.ui;
    list.array = this.chapters;
    const first = firstShown(this.chapters, this.openID);
    if (first !== undefined) list.scrollTo(first);
  }

  private drawChapter(row: Node, index: number, chapter: MagicseaChapter) {
    const ui = controlsIn(row, parts);
    const { chapterID, name, icon, isRed, isAllGet, nowCnt, maxCnt } = chapter;
    const isOpen = chapterID <= this.openID;
    ui.boxMedal.x = PLACES[index % 2];
    ui.boxMedal.gray = !isOpen;
    ui.boxMedal.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_1002, String(chapterID));
    ui.imgMedal.skin = `ui/com/jiutian/jtxg_guankadi${icon}.png`;
    ui.txtName.text = name;
    ui.red.visible = isRed === 1;
    ui.imgLock.visible = !isOpen;
    ui.boxStars.visible = isOpen;
    ui.imgBar.width = EMPTY_BAR + (nowCnt / (maxCnt || 1)) * FULL_BAR;
    ui.txtStars.text = `${nowCnt}/${maxCnt}`;
    ui.imgChest.skin = `ui/com/jiutian/icon_libao${isAllGet ? 2 : ''}.png`;
    ui.imgChest.onClick = (press: Press) => {
      press.stop();
      MsgSender.CG_MAGICSEA_STARREWARD_QUERY(chapterID);
    };
  }
}

register({ JiuTianSelectPanel });
