import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const JinbiExchangeDispatch = routes({
  GC_JINBI_EXCHANGE_QUERY: { opens: 'JinBiExchangePanel', answers: [PanelId.PANEL_ID_1061, 'CG_JINBI_EXCHANGE_DO'] },
  GC_JINBI_EXCHANGE_DO: 'JinBiExchangePanel',
});
