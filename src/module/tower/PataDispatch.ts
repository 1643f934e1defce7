import { routes } from '../../net/routes';

export const PataDispatch = routes({
  GC_PATA_QUERY: 'PataPanel',
  GC_PATA_REWARD_QUERY: 'PataPreviewPanel',
  GC_PATA_SAODANG_QUERY: 'PataPreviewPanel',
});
