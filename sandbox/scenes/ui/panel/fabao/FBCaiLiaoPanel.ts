import { popup } from '../../../frames';
import { materialParts } from '../../../treasures';

export const scene = popup({ width: 660, height: 760, title: '选择材料' }, ...materialParts({ y: 112, height: 440 }));
