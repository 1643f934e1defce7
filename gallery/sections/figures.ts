/*
 * Shows figures, portraits with frames and a name bar, each from a small record or a few fields
 * laid over defaults. Figures in boxes answer a tap with an action, while a large one is given
 * another body by a button.
 */
import { Node } from '../../src/engine/node';
import { type Figure, FigureView } from '../../src/module/comp/role/FigureView';
import { RoleHead } from '../../src/module/comp/role/RoleHead';
import { RoleNameBar } from '../../src/module/comp/role/RoleNameBar';
import { HeroSimple, RoleBase } from '../../src/net/wire/records';
import { box, button } from '../looks';
import type { Page } from '../Page';

function place(figure: Figure, size = 0.5) {
  const ground = box(200, 260);
  // In the box of 200 by 260 this puts the view's origin halfway across and 20 above the lower
  // edge.
  const view = ground.addChild(new FigureView()).setPos(100, 240).setScale(size);
  view.show(figure);
  view.onClick = () => view.play('show');
  return ground;
}

const role = (fields: Partial<RoleBase>): RoleBase =>
  Object.assign(new RoleBase(), { uuid: 'b', name: '云游散仙', lv: 87, head: 101, headFrame: 3 }, fields);

function head(fields: Partial<RoleBase>, hasName = false) {
  // A named head is 190 high instead of 160, which leaves 30 for the name.
  const made = new RoleHead().setSize(160, hasName ? 190 : 160);
  made.data = role(fields);
  made.showName = hasName;
  return made;
}

export function show(page: Page) {
  page.heading('Figures');
  page.add('a hero', place({ body: 1014 }));
  page.add('small, walking', place({ body: 2014, form: 'small', action: 'move', mirrored: true }));
  page.add('a player', place({ body: 3014, companion: 7701, title: 716010 }));
  const hall = page.add('for a page', new Node().setSize(600, 700));
  const large = hall.addChild(new FigureView()).setPos(300, 690);
  large.show({ body: 1014, form: 'large', first: 'show' });
  // Calls `show` again on the same view instead of building a second one in the hall.
  page.add(
    'another',
    button('换人', () => large.show({ body: 3014, form: 'large', first: 'show' })),
  );

  page.heading('Players');
  page.add('', head({}));
  page.add('named', head({ head: 102, headFrame: 5 }, true));
  page.add('an alive frame', head({ head: 3010, headFrame: 600100, headFrameDynamic: 1 }));
  // Gets no data at all, unlike the heads made by `head`.
  page.add('nobody', new RoleHead().setSize(160, 160));

  page.heading('Beside a figure');
  const bar = page.add('', new RoleNameBar());
  bar.setData(Object.assign(new HeroSimple(), { name: '太阴星君', job: 5, camp: 4, color: 6 }));
}
