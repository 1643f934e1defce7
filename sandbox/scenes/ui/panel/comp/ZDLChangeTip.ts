import { element } from '../../../../../src/engine/scene/builder';
import { view } from '../../../frames';

const box = { var: 'zdlBox', runtime: 'module/hero/prefab/ZhanliUpBox' };

export const scene = view(element('Box', { ...box, width: 566, height: 60, centerX: 0, centerY: -150 }));
