import { urlHead, urlJobLarge, urlSkill } from '../../../core/Skins';
import { all, getLang, widget } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { QingshiBuffer } from '../../../net/wire/records';
import { RollingCard } from '../../comp/feature/RollingCard';
import { HeroHeadList } from '../../comp/head/HeroHeadList';
import { FOR_CAMP, FOR_HERO, FOR_JOB } from './waveRules';

const signs: Record<number, (value: number) => string> = {
  [FOR_CAMP]: (camp) => `ui/cn/common/cm_type${camp}.png`,
  [FOR_JOB]: urlJobLarge,
  [FOR_HERO]: urlHead,
};

/** The card of a buff for the waves to come. */
export class BigBattleBuffItem extends widget(
  {
    scene: 'ui/panel/copy/qingshi/BigBattleBuffItem.scene',
    controls: {
      ...all(Image, 'imgFrame', 'imgIcon', 'imgSign'),
      ...all(Label, 'txtName', 'txtCnt', 'txtNobody'),
      txtDesc: HtmlText,
      ...all(Node, 'boxCnt', 'boxHolders'),
      holders: HeroHeadList,
    },
  },
  RollingCard,
) {
  protected override readonly size = { width: 169, height: 513 };
  private buff: QingshiBuffer | undefined;
  private showsHolders = true;

  setData(buff: QingshiBuffer, showsHolders = true) {
    this.buff = buff;
    this.showsHolders = showsHolders;
    this.redraw();
  }

  protected override draw() {
    const { ui, buff } = this;
    if (!buff) return;
    const { name, desc, icon, color, cnt, condition, heroUuids } = buff;
    const [kind, value] = condition;
    ui.imgFrame.skin = `ui/com/qingshi/gzcg_frame_jineng${color}.png`;
    ui.imgIcon.skin = urlSkill(icon);
    ui.txtName.text = name;
    ui.txtDesc.html = desc;
    ui.imgSign.skin = signs[kind]?.(value) ?? '';
    ui.boxCnt.visible = cnt > 1;
    ui.txtCnt.text = cnt;
    ui.boxHolders.visible = this.showsHolders && condition.length > 0;
    ui.txtNobody.text = heroUuids.length ? '' : getLang('无');
    ui.holders.dataSource = heroUuids.map(({ heroUuid }) => HeroData.getHeroByUuid(heroUuid) ?? HeroData.leaderData);
  }
}
