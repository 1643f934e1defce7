import { panels } from '../../../core/panel';
import { routes } from '../../../net/routes';
import { leaveTaskPage } from '../../yunying/fuli/leaveTaskPage';

export const RuyiPaintDispatch = routes({
  GC_RUYIPAINT_QUERY(...state) {
    const [, , leftTime] = state;
    const redFlag = state[9];
    leaveTaskPage();
    panels.PetMainPanel.GC_RUYIPAINT_QUERY(redFlag);
    panels.PetDrawCardPanel.GC_RUYIPAINT_QUERY(...state);
    panels.PetGiftListPanel.setTime(leftTime);
  },
  GC_RUYIPAINT_DO: 'PetDrawCardPanel',
  GC_RUYIPAINT_SELECT_QUERY: 'PetDrawCardSelectDialog',
  GC_RUYIPAINT_SELECT_DO: 'PetDrawCardSelectDialog',
  GC_RUYIPAINT_LIBAO_QUERY: 'PetGiftListPanel',
});
