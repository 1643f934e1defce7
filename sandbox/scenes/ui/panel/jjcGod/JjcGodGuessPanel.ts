import { element } from '../../../../../src/engine/scene/builder';
import { view } from '../../../frames';

export const scene = view(element('Box', { var: 'box', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }));
