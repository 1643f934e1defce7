import { element } from '../../../../src/engine/scene/builder';
import { view } from '../../frames';

export const scene = view(
  element('Box', {
    ...{ var: 'schedule', runtime: 'module/kingWarFight/KingWarFightSchedule' },
    ...{ top: 110, bottom: 122, width: 720 },
  }),
);
