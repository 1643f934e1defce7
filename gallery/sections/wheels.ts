import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { DrawButton } from '../../src/module/comp/draw/DrawButton';
import { PrizeCell } from '../../src/module/comp/draw/PrizeCell';
import { Wheel } from '../../src/module/comp/draw/Wheel';
import { WukuGrid2 } from '../../src/module/yunying/huodong/wuku/WukuGrid2';
import { ItemData, PrizeEntry } from '../../src/net/wire/records';
import { text } from '../looks';
import type { Page } from '../Page';

const item = (id: number, cnt: number) => set(new ItemData(), { id, icon: id, cnt, color: 5, name: `${id}` });
const prize = (id: number, showFlag: number, leftCnt: number) =>
  set(new PrizeEntry(), { item: item(id, 10), showFlag, leftCnt });

export function show(page: Page) {
  page.heading('Buttons that draw');
  page.add('glows', new DrawButton()).show('抽1次', item(501, 1), { hasGlow: true });
  page.add('calls, and can be paid', new DrawButton()).show('抽10次', item(501, 10), { owned: 58, isRed: true });

  page.heading('Prizes');
  page.add('the greatest, three left', new WukuGrid2()).setData(prize(122, 1, 3));
  page.add('rare', new PrizeCell()).setData(prize(203, 2, -1));

  page.heading('A wheel: tap to let it run');
  const place = page.add('turns slowly', new Node().setSize(160, 160));
  const wheel = place.addChild(new Wheel()).setPos(80, 80);
  const pointer = wheel.addChild(text('▲', { fontSize: 60, x: -30, y: -70 }));
  pointer.mouseEnabled = true;
  pointer.onClick = () => wheel.spin(wheel.angle + 720, 2500, 'quartOut', () => wheel.idle());
}
