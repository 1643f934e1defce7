import { routes } from '../net/routes';

export const JinbiExchangeDispatch = routes({
  GC_JINBI_EXCHANGE_QUERY: 'JinBiExchangePanel',
  GC_JINBI_EXCHANGE_DO: 'JinBiExchangePanel',
});
