import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const ThroneDispatch = routes({
  GC_THRONE_QUERY: { opens: 'ZddPanel', answers: PanelId.PANEL_ID_2228 },
  GC_THRONE_DETAIL: { opens: 'ZddDetailPanel' },
  GC_THRONE_RECORD_QUERY: { opens: 'ZddRecordPanel' },
  GC_THRONE_HUFA_APPLY_LIST: {
    opens: 'ZddApplyDialog',
    answers: ['CG_THRONE_HUFA_AGREE', 'CG_THRONE_HUFA_REFUSE', 'CG_THRONE_HUFA_REFUSE_ALL'],
  },
  GC_THRONE_HUFA_QUERY: { opens: 'ZddHufaSubDialog' },
  GC_THRONE_HUFA_ROLE_QUERY: { opens: 'ZddHufaDetailDialog' },
  GC_THRONE_HUFA_KICK: { close: 'ZddHufaDetailDialog' },
  GC_THRONE_HUFA_ABANDON: { close: 'ZddHufaDetailDialog' },
  GC_THRONE_HUFA_APPLY: { fills: 'ZddHufaSubDialog' },
});
