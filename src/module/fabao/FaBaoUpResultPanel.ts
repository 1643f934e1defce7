import { attach } from '../../core/Attach';
import { SoundManager } from '../../core/SoundManager';
import { getLang, panel, register } from '../../core/screen';
import { HtmlText, Image, Label, Node } from '../../engine/ui';
import type { FabaoInfo, FabaoLvShow } from '../../net/wire/records';
import { enterNotes, enterTriumph } from '../comp/feature/triumph';
import { levelMark, urlTreasure, urlTreasureGround, urlTreasureJob, urlTreasureLabel } from './treasureRules';

const SOUND = '112';
const LIGHT = { effect: 601024, first: 1, action: 0, x: 360, y: 1390, above: 0 };

const activated = { picture: 'ui/cn/fabao/image_jihuochenggong.png', text: '恭喜，恭喜，\n激活成功~' };
const strengthened = { picture: 'ui/cn/fabao/image_qianghuachenggong.png', text: '恭喜，恭喜，\n强化成功~' };

/** Celebrates a treasure that was activated or strengthened. */
export class FaBaoUpResultPanel extends panel({
  scene: 'ui/panel/fabao/FaBaoUpResultPanel.scene',
  res: ['ui/com/fabao.atlas', 'ui/cn/fabao.atlas'],
  name: 'fabaoUpResult',
  mask: 0.8,
  dialog: true,
  queued: true,
  controls: {
    box: Node,
    imgTitle: Image,
    boxArt: Node,
    boxName: Node,
    boxSkill: Node,
    boxTalk: Node,
    imgGround: Image,
    imgArt: Image,
    txtName: Label,
    imgJob: Image,
    imgLimit: Image,
    txtLv: Label,
    txtGain: Label,
    txtSkill: HtmlText,
    txtTalk: Label,
  },
}) {
  private treasure: FabaoInfo | undefined;
  private level: FabaoLvShow | undefined;

  override open(_id: number, treasure: FabaoInfo, level: FabaoLvShow) {
    this.treasure = treasure;
    this.level = level;
    super.open();
  }

  protected override init() {
    this.onClick = () => this.close();
  }

  protected override onShow() {
    const { box, imgTitle, boxArt, boxName, boxSkill, boxTalk } = this.ui;
    SoundManager.playSound(SOUND);
    attach(box, 'light', null);
    attach(box, 'light', LIGHT);
    enterTriumph(imgTitle, boxArt);
    enterNotes(boxName, boxSkill, boxTalk);
  }

  protected override draw() {
    const { treasure, level, ui } = this;
    if (!treasure || !level) return;
    const { icon, name, color, type, biaoQian } = treasure;
    const { picture, text } = level.lv ? strengthened : activated;
    ui.imgTitle.skin = picture;
    ui.txtTalk.text = getLang(text);
    ui.imgGround.skin = urlTreasureGround(color);
    ui.imgArt.skin = urlTreasure(icon);
    ui.imgJob.skin = urlTreasureJob(type);
    ui.imgLimit.skin = urlTreasureLabel(biaoQian);
    ui.txtName.text = name;
    ui.txtLv.text = levelMark(level.lv);
    ui.txtName.x = (720 - ui.txtName.textWidth) / 2 - 225;
    ui.imgJob.x = ui.txtName.x - 36;
    ui.txtLv.x = ui.txtName.x + ui.txtName.textWidth + 5;
    ui.txtGain.text = getLang('图鉴值+{1}，法宝穿戴人数上限：{2}', [level.addJiFen, level.putOnMax]);
    ui.txtSkill.html = level.skillDesc;
  }
}

register({ FaBaoUpResultPanel });
