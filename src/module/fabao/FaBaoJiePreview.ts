import { getLang, panel, register, rows } from '../../core/screen';
import { font, greenColor } from '../../core/text';
import { Button, HtmlText, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { AttrPair } from '../../net/wire/records';
import { StarBar } from '../comp/star/StarBar';
import { pairParts, showPairs } from './treasureView';

const STAR = 'ui/com/fabao/icon_xingxing.png';
const MIDDLE = 684 / 2;

/** What a stage of refining gives in the end. */
export class FaBaoJiePreview extends panel({
  scene: 'ui/panel/fabao/FaBaoJiePreview.scene',
  res: ['ui/com/fabao.atlas'],
  name: 'fabaoJiePreview',
  mask: 0.5,
  dialog: true,
  controls: {
    stars: StarBar,
    txtStage: Label,
    list: rows(pairParts),
    txtPlaces: HtmlText,
    btnLeft: Button,
    btnRight: Button,
  },
}) {
  private jie = 1;
  private jieMax = 1;
  private attr: readonly AttrPair[] = [];
  private nowKongCnt = 0;

  GC_FABAO_LIANXIN_PREVIEW_QUERY(jie: number, jieMax: number, attr: readonly AttrPair[], nowKongCnt: number) {
    this.jie = jie;
    this.jieMax = jieMax;
    this.attr = attr;
    this.nowKongCnt = nowKongCnt;
  }

  protected override init() {
    const { stars, btnLeft, btnRight } = this.ui;
    stars.setSkins(STAR, STAR);
    stars.setSpace(3);
    btnLeft.onClick = () => this.turn(-1);
    btnRight.onClick = () => this.turn(1);
  }

  /** How many places the heroes have is the same for all stages. */
  protected override onShow() {
    const count = font(this.nowKongCnt, greenColor);
    this.ui.txtPlaces.html = getLang('解锁阴页1个法宝穿戴孔位（已解锁孔位：{1}）', [count]);
  }

  protected override draw() {
    const { stars, txtStage, list } = this.ui;
    stars.setCount(this.jie);
    stars.setCenterX(MIDDLE);
    txtStage.text = getLang('{1}阶满级', [this.jie]);
    showPairs(list, this.attr);
  }

  private turn(step: number) {
    MsgSender.CG_FABAO_LIANXIN_PREVIEW_QUERY(Math.max(1, Math.min(this.jieMax, this.jie + step)));
  }
}

register({ FaBaoJiePreview });
