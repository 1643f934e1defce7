import { ActionName } from '../../../core/actor/ActionName';
import { setFaxiangIcon } from '../../../core/display/badges';
import { onSwipe } from '../../../core/display/touch';
import { SAINTS } from '../../../core/Skins';
import { SoundManager } from '../../../core/SoundManager';
import { all, Coming, panel, panels, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { txtNum } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import { HeroData } from '../../../data/HeroData';
import type { Press } from '../../../engine/input';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroDetailInfo } from '../../../net/wire/records';
import { RolePosition } from '../../comp/feature/RolePosition';
import { FigureView } from '../../comp/role/FigureView';
import { RoleNameBar } from '../../comp/role/RoleNameBar';
import { Skills } from '../../comp/skill/Skills';
import { HeroStars } from '../../comp/star/HeroStars';

const shownAttrs = [AttrSet.HP, AttrSet.ATK, AttrSet.PHY_DEF, AttrSet.MAGIC_DEF];
/** The book tells what a saint can reach. */
const HIGHEST_FAXIANG = 15;

/** A hero of the book, whether the player has him or not. A swipe leads to the next one, a tap closes. */
export class HeroBookPanel extends panel({
  scene: 'ui/panel/hero/book/HeroBookPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/cn/hero.atlas'],
  name: 'heroBook',
  full: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBg', 'imgFront'),
    imgFaxiang: Button,
    ...all(FigureView, 'figure', 'figureLarge'),
    nameBar: RoleNameBar,
    position: RolePosition,
    ...all(Label, 'txtAttr1', 'txtAttr2', 'txtAttr3', 'txtAttr4'),
    ...all(Label, 'txtValue1', 'txtValue2', 'txtValue3', 'txtValue4'),
    ...all(Label, 'txtLv', 'txtPower'),
    stars: HeroStars,
    skills: Skills,
    ...all(Button, 'btnLeft', 'btnRight', 'btnHelp'),
  },
}) {
  private info: HeroDetailInfo | undefined;
  private readonly coming = new Coming<number>();
  private cvSound: { stop(): void } | undefined;

  /** The page opens with the answer. */
  show(heroID: number) {
    this.coming.ask(heroID, () => MsgSender.CG_HERO_TUJIAN_DETAIL_QUERY(heroID));
    if (!HeroData.allTuJians.length) MsgSender.CG_HERO_TUJIAN_QUERY();
  }

  GC_HERO_TUJIAN_DETAIL_QUERY(info: HeroDetailInfo) {
    this.info = info;
    // Each hero presents himself.
    if (this.inStage()) this.onShow();
  }

  protected override init() {
    const { ui } = this;
    ui.skills.setDirV();
    const links = [
      [ui.btnLeft, () => this.browse(-1)],
      [ui.btnRight, () => this.browse(1)],
      [ui.btnHelp, () => panels.RulePanel.show(HelpType.HELP_TYPE22)],
      [ui.imgFaxiang, () => panels.FaxiangSkillsPanel.show(this.info!.heroSimple.id, HIGHEST_FAXIANG)],
    ] as const;
    for (const [button, act] of links) {
      button.onClick = (press: Press) => {
        press.stop();
        act();
      };
    }
    onSwipe(this, (way) => this.browse(way));
    this.onClick = () => this.close();
  }

  protected override onShow() {
    const { body, cvSound } = this.info!.heroSimple;
    const { figure, figureLarge } = this.ui;
    figure.show({ body, mirrored: true });
    figure.play(ActionName.JUMP, () => figure.play(ActionName.SHOW));
    figureLarge.show({ body, form: 'large', mirrored: true });
    figureLarge.play(ActionName.SHOW);
    this.cvSound?.stop();
    this.cvSound = cvSound > 0 ? SoundManager.playSound(cvSound) : undefined;
  }

  protected override draw() {
    const { heroSimple, maxLv, attrs, biaoQian, skillList, beSkill } = this.info!;
    const { ui } = this;
    const { camp, star, lv, zhandouli } = heroSimple;
    ui.imgBg.skin = `res/image/com/herobook/${camp}.png`;
    ui.imgFront.skin = `res/image/com/herobook/${camp}f.png`;
    ui.nameBar.setData(heroSimple);
    ui.position.data = biaoQian;
    ui.stars.data = star;
    ui.skills.data = [...skillList, ...beSkill];
    ui.txtLv.text = `${lv}/${maxLv}`;
    ui.txtPower.text = txtNum(zhandouli);
    const values = new AttrSet(attrs);
    const rows = [
      [ui.txtAttr1, ui.txtValue1],
      [ui.txtAttr2, ui.txtValue2],
      [ui.txtAttr3, ui.txtValue3],
      [ui.txtAttr4, ui.txtValue4],
    ];
    rows.forEach(([name, value], index) => {
      name.text = AttrSet.getKey(shownAttrs[index]) ?? '';
      value.text = values.getValue(shownAttrs[index]);
    });
    ui.imgFaxiang.visible = camp === SAINTS;
    setFaxiangIcon(ui.imgFaxiang, HIGHEST_FAXIANG, 1);
  }

  protected override onClose() {
    this.cvSound?.stop();
    this.cvSound = undefined;
  }

  /** Through the book as the player has filtered it. */
  private browse(step: -1 | 1) {
    const { allTuJians } = HeroData;
    const heroID = this.coming.what ?? this.info!.heroSimple.id;
    const now = allTuJians.findIndex(({ hero }) => hero.id === heroID);
    const index = Math.min(Math.max(now + step, 0), allTuJians.length - 1);
    if (index >= 0 && index !== now) this.show(allTuJians[index].hero.id);
  }
}

register({ HeroBookPanel });
