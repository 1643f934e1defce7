import type { Props } from '../../src/engine/scene/builder';
import { box, brush, frame, image, label } from './frames';

/** The sign of the one kind that has stages. */
export const saintMark = (props: Props) =>
  box(
    { var: 'boxSaint', width: 76, height: 34, ...props },
    frame('field', { width: 76, height: 34 }),
    label('圣灵', { y: 3, width: 76, align: 'center', font: brush, fontSize: 24, color: '#f4e9c7' }),
  );

export const skill = (name: string, props: Props) =>
  box({ var: name, runtime: 'module/comp/skill/Skill', width: 80, height: 80, ...props });

export const saintSkill = (props: Props) =>
  box({ var: 'saintSkill', runtime: 'module/assistan/lingshi/SaintSkill', width: 80, height: 80, ...props });

export const spirit = (props: Props) =>
  box({ var: 'spirit', runtime: 'module/assistan/lingshi/LingshiGrid', width: 130, height: 140, ...props });

export const stage = (name: string, props: Props) =>
  box({ var: name, runtime: 'module/assistan/lingshi/LingshiStage', width: 170, height: 170, ...props });

/** Places for the four seals, side by side or, with `columns` 2, in two rows. */
export const sealSlots = (x: number, y: number, step: number, columns = 4, props: Props = {}) =>
  [0, 1, 2, 3].map((place) =>
    box({
      ...{ var: `slot${place + 1}`, runtime: 'module/assistan/lingshi/SealSlot', width: 110, height: 110 },
      ...{ x: x + step * (place % columns), y: y + step * Math.floor(place / columns), ...props },
    }),
  );

/** The ground of a place for seals. */
export const sealGround = image('ui/com/assistan/lingshi/yxpy_frame_add.png', {
  ...{ var: 'imgGround', width: 110, height: 110 },
});
