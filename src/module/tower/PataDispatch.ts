import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const PataDispatch = routes({
  GC_PATA_QUERY: {
    opens: 'PataPanel',
    answers: PanelId.PANEL_ID_1057,
    // A page that has only asked for news may be closed by now.
    when: (_info, isUpdate) => isUpdate !== 1,
  },
  GC_PATA_REWARD_QUERY: { opens: 'PataPreviewPanel', answers: 'CG_PATA_SAODANG_QUERY' },
  GC_PATA_SAODANG_QUERY: { opens: 'PataPreviewPanel' },
});
