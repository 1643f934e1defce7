import { routes } from '../../net/routes';

export const CopyDispatch = routes({
  GC_COPY_LIST: 'CopyMainPanel',
});
