import { ActionName } from '../../../core/actor/ActionName';
import { Area, panel, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Label, ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroDetailInfo, HeroSimple } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';

/** Above the lower edge of his box. */
const FEET = 200;

/** What is told of a hero. */
export class HeroStoryPanel extends panel({
  scene: 'ui/panel/hero/HeroStoryPanel.scene',
  res: ['ui/com/hero.atlas'],
  full: true,
  mask: 0.1,
  controls: { boxFigure: Area, txtName: Label, txtStory: HtmlText },
}) {
  private hero: HeroSimple | undefined;
  private readonly area = new ScrollPanel();
  private readonly figure = new FigureView().setScale(0.85);

  show(detail: HeroDetailInfo | null) {
    if (!detail) return;
    this.hero = detail.heroSimple;
    this.open();
  }

  GC_HERO_CHUANWEN_QUERY(heroID: number, name: string, body: number, story: string) {
    if (!this.inStage() || heroID !== this.hero?.id) return;
    this.ui.txtName.text = name;
    this.ui.txtStory.html = story;
    this.area.scrollValue = 0;
    this.figure.show({ body, form: 'large', first: ActionName.SHOW });
  }

  protected override init() {
    this.onClick = () => this.close();
    set(this.figure, { centerX: 0, bottom: FEET });
    this.ui.boxFigure.addChild(this.figure);
    this.letScroll();
  }

  /** What was told last was about somebody else. */
  protected override onShow() {
    this.ui.txtName.text = '';
    this.ui.txtStory.html = '';
    this.figure.show(null);
    if (this.hero) MsgSender.CG_HERO_CHUANWEN_QUERY(this.hero.id);
  }

  /** A long story scrolls in the place that the scene has for it. */
  private letScroll() {
    const { txtStory } = this.ui;
    const { x, y, width, height, parent } = txtStory;
    parent?.addChild(this.area).setPos(x, y).setSize(width, height);
    this.area.content.addChild(txtStory).setPos(0, 0).clearSize();
    set(txtStory, { width, fit: false });
  }
}

register({ HeroStoryPanel });
