import { routes } from '../../../net/routes';

/** The room is there only while the player is in one; until then its messages reach nobody. */
export const MmoDispatch = routes({
  GC_MMO_SCENE_ENTER: 'MmoRoom',
  GC_MMO_OBJ_MOVE: 'MmoRoom',
  GC_MMO_OBJ_SPEED_CHANGE: 'MmoRoom',
  GC_MMO_STATUS_CHANGE: 'MmoRoom',
  GC_MMO_OBJ_BODY_CHANGE: 'MmoRoom',
  GC_MMO_OBJ_DEL: 'MmoRoom',
  GC_MMO_OBJ_ADD: [
    (stamp, { objID, x, y, name, body }) => console.log('GC_MMO_OBJ_ADD', stamp, objID, x, y, name, body),
    'MmoRoom',
  ],
  GC_MMO_SHIFT: 'MmoRoom',
  GC_MMO_COLLECT_START: 'MmoRoom',
  GC_MMO_COLLECT_FINISH: 'MmoRoom',
  GC_MMO_OBJ_ROUTE: 'MmoRoom',
});
