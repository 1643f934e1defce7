import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const CopyDispatch = routes({
  GC_COPY_LIST: { opens: 'CopyMainPanel', answers: PanelId.PANEL_ID_1102 },
});
