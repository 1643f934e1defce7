import { script } from '../../../../src/engine/scene/builder';
import { box, frame, image, ink, label, list, part } from '../../frames';
import { inOnePlace } from '../../hints';

const SIZE = 0.78;
/** From one head to the next. */
const STEP = 106;
const row = { x: 20, width: 680, mouseThrough: true };

const heads = (name: string, runtime: string, y: number, hasScript: boolean) =>
  list(
    {
      var: name,
      x: 42,
      y,
      width: 6 * STEP,
      height: 110,
      spaceX: STEP - 130 * SIZE,
      repeatY: 1,
      direction: 'horizontal',
    },
    box({ runtime, width: 130, height: 140, scaleX: SIZE, scaleY: SIZE }),
    ...(hasScript ? [script('module/comp/head/HeroHeadList')] : []),
  );

const title = (text: string) =>
  label(text, { x: 2, y: 42, width: 38, align: 'center', fontSize: 20, color: ink.title, fit: true });

const badges = Array.from({ length: 6 }, (_, index) =>
  box(
    { x: index * STEP, width: STEP - 4, height: 26 },
    image('client/com/common/cm_tag_hong.png', { width: STEP - 4, height: 26 }),
    label('本服第99', {
      ...{ name: 'txt', y: 1, width: STEP - 4, height: 24, align: 'center', valign: 'middle' },
      ...{ fontSize: 16, color: '#fff3d6' },
    }),
  ),
);

export const scene = part(
  720,
  560,
  frame('row', { x: 6, y: 30, width: 708, height: 530 }),
  ...inOnePlace(
    box(
      { var: 'boxHeroes', ...row, y: 240, height: 146 },
      box({ var: 'boxRanks', x: 42, width: 6 * STEP, height: 28 }, ...badges),
      heads('heroes', 'module/comp/head/HeroHead', 32, true),
    ),
    box(
      { var: 'boxPets', ...row, y: 431, height: 110 },
      title('灵宠'),
      heads('pets', 'module/assistan/pet/PetGrid', 0, false),
    ),
    box(
      { var: 'boxHelpers', ...row, y: 431, height: 110 },
      title('助阵'),
      heads('helpers', 'module/comp/head/HeroHead', 0, true),
    ),
  ),
);
