import { box, view } from '../../../frames';

export const scene = view(box({ var: 'box', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }));
