import { phaseBar } from '../../contests';
import { box, view } from '../../frames';
import { inOnePlace } from '../../hints';

export const scene = view(
  phaseBar({ centerX: 0, y: 96 }),
  ...inOnePlace(
    box({
      ...{ var: 'schedule', runtime: 'module/kingWarFight/KingWarFightSchedule' },
      ...{ top: 182, bottom: 122, width: 720 },
    }),
    box({
      ...{ var: 'boxCheer', runtime: 'module/kingWarFight/CheerBox' },
      ...{ x: 30, height: 330, bottom: 122, width: 660 },
    }),
  ),
);
