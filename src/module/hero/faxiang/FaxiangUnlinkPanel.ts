import { urlIcon } from '../../../core/Skins';
import { all, getLang, hold, once, panel, panels, register } from '../../../core/screen';
import { font } from '../../../core/text';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, ItemData } from '../../../net/wire/records';
import { PetGrid } from '../../assistan/pet/PetGrid';

interface Parting {
  own: HeroSimple;
  core: HeroSimple;
  cost: ItemData;
}

/** Parts a saint from his core hero. */
export class FaxiangUnlinkPanel extends panel({
  scene: 'ui/panel/hero/faxiang/FaxiangUnlinkPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/cn/hero.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    ...all(PetGrid, 'headOwn', 'headCore'),
    ...all(Label, 'txtAsk', 'txtCost'),
    ...all(Button, 'btnOK', 'btnNo'),
    imgCost: Image,
  },
}) {
  private heroUuid = '';
  private parting: Parting | undefined;

  /** Opens with the answer. */
  show(heroUuid: string) {
    this.heroUuid = heroUuid;
    MsgSender.CG_HERO_SHENMO_UNLINK_QUERY(heroUuid);
  }

  GC_HERO_SHENMO_UNLINK_QUERY(heroUuid: string, _coreUuid: string, own: HeroSimple, core: HeroSimple, cost: ItemData) {
    if (heroUuid !== this.heroUuid) return 'not yet';
    this.parting = { own, core, cost };
  }

  protected override init() {
    const { headOwn, headCore, txtAsk, btnOK, btnNo } = this.ui;
    for (const head of [headOwn, headCore]) head.isLV = false;
    txtAsk.fit = true;
    once(btnOK, () => this.confirm(), 'GC_HERO_SHENMO_UNLINK_DO');
    btnNo.onClick = () => this.close();
  }

  protected override draw() {
    const { parting, ui } = this;
    if (!parting) return;
    const { own, core, cost } = parting;
    ui.headOwn.data = own;
    ui.headOwn.setBg(own.color);
    ui.headCore.data = core;
    ui.headCore.setBg(core.color);
    ui.txtAsk.text = getLang('是否确认与{1}解除链接？', [core.name]);
    ui.imgCost.skin = urlIcon(cost.icon);
    ui.txtCost.text = String(cost.cnt);
  }

  protected override onClose() {
    this.heroUuid = '';
  }

  private confirm() {
    const { heroUuid, parting } = this;
    if (!heroUuid) return;
    const part = () => {
      MsgSender.CG_HERO_SHENMO_UNLINK_DO(heroUuid);
      hold(this.ui.btnOK, 'GC_HERO_SHENMO_UNLINK_DO');
    };
    if (!parting?.own.backupInd) return part();
    const state = font(getLang('正在助阵中'), '#48765f');
    panels.Alert.open(2, getLang('链接英雄{1}，是否先从助阵中下阵？', [state]), part);
  }
}

register({ FaxiangUnlinkPanel });
