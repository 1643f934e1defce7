import { all, controlsIn, getLang, panel, panels, register } from '../../core/screen';
import { numberToChinese } from '../../core/text';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { Label, type Node } from '../../engine/ui';
import type { XmwarRoleTipInfo, XmwarUnionRankInfo } from '../../net/wire/records';
import { RoleHead } from '../comp/role/RoleHead';
import { clanControls, showClan, showTitle } from './clans';

const clanBlock = { ...clanControls, txtScore: Label };
const heroControls = { head: RoleHead, ...all(Label, 'txtHonour', 'txtName', 'txtServer', 'txtCount') };
const honours: Record<number, [title: string, count: string]> = {
  1: ['定海神针', '个人贡献：'],
  2: ['一夫当关', '防守成功：'],
  3: ['先登勇士', '击败队伍：'],
};

/** How the player's clan has done in a round, and who has done most in the group. */
export class XmWarEnd2Panel extends panel({
  scene: 'ui/panel/jingji/xmwar/XmWarEnd2Panel.scene',
  res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas', 'ui/com/billboard.atlas'],
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: {
    ...all(heroControls, 'hero1', 'hero2', 'hero3'),
    boxClan: clanBlock,
    ...all(Label, 'txtTitle', 'txtCities', 'txtBeaten', 'txtDefended'),
  },
}) {
  private clans: readonly XmwarUnionRankInfo[] = [];
  private counts = { beaten: 0, cities: 0, defended: 0 };
  private heroes: readonly XmwarRoleTipInfo[] = [];

  GC_XMWAR_COMBAT_UNION_TIP(
    _round: number,
    _rounds: number,
    clans: readonly XmwarUnionRankInfo[],
    beaten: number,
    cities: number,
    defended: number,
    heroes: readonly XmwarRoleTipInfo[],
  ) {
    this.clans = clans;
    this.counts = { beaten, cities, defended };
    this.heroes = heroes;
  }

  protected override draw() {
    const { ui, counts } = this;
    const own = this.clans.find(({ union }) => union.unionUuid === RoleData.data?.unionUuid);
    showTitle(ui.txtTitle, own ? getLang('第{1}名', [numberToChinese(own.rank)]) : '');
    ui.boxClan.visible = own !== undefined;
    if (own) {
      const block = controlsIn(ui.boxClan, clanBlock);
      showClan(block, own.union);
      block.txtScore.text = String(own.jiFen);
    }
    ui.txtCities.text = getLang('累计占领城镇：') + counts.cities;
    ui.txtBeaten.text = getLang('累计击败队伍：') + counts.beaten;
    ui.txtDefended.text = getLang('累计防守成功：') + counts.defended;
    for (const [index, box] of [ui.hero1, ui.hero2, ui.hero3].entries()) drawHero(box, this.heroes[index]);
  }

  protected override onClose() {
    const { XmWarBfSelPanel, XmWarLogPanel, XmWarCityPanel, XmWarMapPanel } = panels;
    // The war is over, with all that lies over its map.
    for (const page of [XmWarBfSelPanel, XmWarLogPanel, XmWarCityPanel, XmWarMapPanel]) if (page.isOpen) page.close();
  }
}

function drawHero(box: Node, hero: XmwarRoleTipInfo | undefined) {
  box.visible = hero !== undefined;
  if (!hero) return;
  const { type, role, cnt } = hero;
  const ui = controlsIn(box, heroControls);
  const [title, count] = honours[type] ?? ['', ''];
  const isHeld = role.uuid !== '';
  showTitle(ui.txtHonour, title);
  ui.head.visible = isHeld;
  ui.head.data = isHeld ? role : null;
  set(ui.txtName, { raw: isHeld, fit: true, text: isHeld ? role.name : '虚位以待' });
  ui.txtServer.text = isHeld ? `[S${role.svrIndex}]` : '';
  ui.txtCount.text = isHeld ? getLang(count) + cnt : '';
}

register({ XmWarEnd2Panel });
