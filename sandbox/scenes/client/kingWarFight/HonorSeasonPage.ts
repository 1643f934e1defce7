import { box, view } from '../../frames';

export const scene = view(
  box({
    ...{ var: 'schedule', runtime: 'module/kingWarFight/KingWarFightSchedule' },
    ...{ top: 110, bottom: 122, width: 720 },
  }),
);
