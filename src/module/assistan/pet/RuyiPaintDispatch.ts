import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { leaveTaskPage } from '../../yunying/fuli/leaveTaskPage';

export const RuyiPaintDispatch = routes({
  GC_RUYIPAINT_QUERY: [
    leaveTaskPage,
    { opens: 'PetMainPanel', answers: PanelId.PANEL_ID_1107 },
    'PetDrawCardPanel',
    (...[, , leftTime]) => panels.PetGiftListPanel.setTime(leftTime),
  ],
  GC_RUYIPAINT_DO: 'PetDrawCardPanel',
  GC_RUYIPAINT_SELECT_QUERY: { opens: 'PetDrawCardSelectDialog' },
  GC_RUYIPAINT_SELECT_DO: 'PetDrawCardSelectDialog',
  GC_RUYIPAINT_LIBAO_QUERY: { opens: 'PetGiftListPanel' },
});
