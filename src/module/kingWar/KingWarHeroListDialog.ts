import { getLang, panel, panels, register } from '../../core/screen';
import { esc, font, redColor } from '../../core/text';
import { HeroData } from '../../data/HeroData';
import { RoleData } from '../../data/RoleData';
import { Button, HtmlText } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { KingbattleGroupInfo } from '../../net/wire/records';
import { CampSelect } from '../comp/camp/CampSelect';
import { HeroHeadList } from '../comp/head/HeroHeadList';
import { heroOf } from '../comp/head/headLook';

const YES_NO = 2;
const BLUE = '#4e6d92';

/** The heroes who may fight in an arena, before the player chooses it. */
export class KingWarHeroListDialog extends panel({
  scene: 'ui/panel/kingWar/KingWarHeroListDialog.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { camps: CampSelect, list: HeroHeadList, txtRule: HtmlText, btnYes: Button, btnNo: Button },
}) {
  private arena: KingbattleGroupInfo | undefined;

  override open(arena: KingbattleGroupInfo) {
    this.arena = arena;
    super.open();
  }

  protected override init() {
    const { camps, list, btnYes, btnNo } = this.ui;
    list.filterBy(camps);
    list.onTap = (entry) => MsgSender.CG_HERO_SHARE_DATA(0, RoleData.data?.uuid ?? '', 0, heroOf(entry).heroUuid);
    btnYes.onClick = () => this.choose();
    btnNo.onClick = () => this.close();
  }

  protected override onShow() {
    this.ui.camps.reset();
  }

  protected override draw() {
    const { ui, arena } = this;
    if (!arena) return;
    ui.list.dataSource = HeroData.heros.filter(({ star }) => star >= arena.heroStar);
    const numbers = [arena.heroCnt, arena.heroStar].map((value) => font(value, BLUE));
    ui.txtRule.html = getLang('至少上阵{1}名英雄，只能上阵{2}星及以上英雄。', numbers);
  }

  private choose() {
    const { arena } = this;
    this.close();
    if (!arena) return;
    const question = getLang('是否选定{1}赛场，选择后本赛季无法更改', [font(esc(arena.name), redColor)]);
    panels.Alert.open(YES_NO, question, () => MsgSender.CG_KINGBATTLE_SELECT(arena.groupID));
  }
}

register({ KingWarHeroListDialog });
