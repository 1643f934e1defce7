import type { Ui } from '../../../core/screen';
import { several } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { type Button, Image, Node } from '../../../engine/ui';
import { Tab } from '../../comp/base/Tab';
import { HeroHeadList } from '../../comp/head/HeroHeadList';
import { heroOf } from '../../comp/head/headLook';
import { TabHost } from '../../comp/tabs/TabHost';

export const shareControls = {
  boxEmoji: Node,
  boxFaces: Node,
  boxHeroes: Node,
  shareTab: several(2, Tab),
  imgShare: Image,
  heroList: HeroHeadList,
};

const FACES = 0;
/** Between the highlight's edge and the text on it. */
const EDGE = 15;

/** What can be put into a talk besides words: faces, and heroes to show. */
export class ShareBox {
  private readonly tabs: TabHost;
  private canShowHeroes = true;

  constructor(
    private readonly ui: Ui<typeof shareControls>,
    showHero: (heroUuid: string) => void,
  ) {
    const rows = [{ label: '表情' }, { label: '英雄', isShown: () => this.canShowHeroes }];
    this.tabs = new TabHost(ui.shareTab, { rows, look: 'text', onSelect: (_row, index) => this.showTab(index) });
    ui.heroList.onTap = (hero) => showHero(heroOf(hero).heroUuid);
  }

  /** Begins with the faces. */
  open(canShowHeroes: boolean) {
    this.canShowHeroes = canShowHeroes;
    this.tabs.show(FACES);
  }

  private showTab(index: number) {
    const { boxFaces, boxHeroes, heroList, imgShare, shareTab } = this.ui;
    boxFaces.visible = index === FACES;
    boxHeroes.visible = index !== FACES;
    if (index !== FACES) heroList.dataSource = HeroData.heros.filter(({ lv }) => lv > 0);
    const button = shareTab.tabs[index] as Button;
    imgShare.x = shareTab.owner.x + button.x + button.labelNode.x + button.labelNode.origin.x - EDGE;
  }
}
