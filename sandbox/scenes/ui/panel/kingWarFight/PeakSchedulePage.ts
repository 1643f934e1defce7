/*
 * Puts the phase bar above a box run by the KingWarFightSchedule module, which stretches between
 * fixed distances from top and bottom.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { phaseBar } from '../../../contests';
import { view } from '../../../frames';

export const scene = view(
  phaseBar({ centerX: 0, y: 96 }),
  element('Box', {
    ...{ var: 'schedule', runtime: 'module/kingWarFight/KingWarFightSchedule' },
    ...{ top: 182, bottom: 122, width: 720 },
  }),
);
