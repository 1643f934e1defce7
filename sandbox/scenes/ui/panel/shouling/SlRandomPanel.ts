import { element } from '../../../../../src/engine/scene/builder';
import { box, button, html, image, pale } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { costs, gearHead, gearPage, powerBanner, row } from '../../../sideways';

const list = (name: string, x: number, width = 320) =>
  element('List', { var: name, x, width, height: 212, repeatX: 1, spaceY: 8 }, row('ShoulingRandItem', width, 44));

export const scene = gearPage(
  ...gearHead,
  image('ui/com/shouling/icon_yulan.png', { var: 'imgPreview', x: 455, y: 30, width: 90, height: 90 }),
  upTo(
    '再次洗炼10次必出完美属性',
    html({ var: 'txtHint', x: 300, y: 128, width: 380, fontSize: 24, align: 'center', color: pale.faint }),
  ),
  ...inOnePlace(
    box({ x: 190, y: 176, width: 320, height: 212 }, list('listOne', 0)),
    box(
      { var: 'boxBoth', y: 176, width: 700, height: 420 },
      list('listNow', 20),
      list('listNew', 360),
      button('btnCancel', '取消', { x: 20, y: 350 }, { small: true, color: 'green' }),
      button('btnWashAgain', '洗炼', { x: 275, y: 350 }, { small: true }),
      button('btnSave', '保存', { x: 530, y: 350 }, { small: true }),
    ),
    button('btnWash', '洗炼', { x: 247, y: 520 }),
  ),
  costs({ x: 295, y: 396, scaleX: 0.7, scaleY: 0.7 }),
  powerBanner({ x: 150, y: 300 }),
);
