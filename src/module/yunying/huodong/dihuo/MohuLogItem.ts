import { set } from '../../../../engine/set';
import { HtmlText, Image, Node } from '../../../../engine/ui';
import type { MohuLogInfo } from '../../../../net/wire/records';

const WIDTH = 460;
const HEIGHT = 32;
const GREAT = 1;

/** What somebody has forged; what is rare stands on red. */
export class MohuLogItem extends Node {
  private readonly ground = this.addChild(new Image('client/com/common/cm_tag_hong.png'));
  private readonly text = this.addChild(new HtmlText());

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
    set(this.ground, { width: WIDTH, height: HEIGHT, sizeGrid: '0,20,0,20' });
    const look = { y: 5, width: WIDTH, align: 'center', fontSize: 20, color: '#d9d3c3' } as const;
    set(this.text, { ...look, stroke: 2, strokeColor: '#191821' });
  }

  show({ desc, type }: MohuLogInfo) {
    this.text.html = desc;
    this.ground.visible = type === GREAT;
  }
}
