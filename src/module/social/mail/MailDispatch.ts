import { routes } from '../../../net/routes';

export const MailDispatch = routes({
  GC_MAIL_QUERY: { opens: 'MailPanel' },
  GC_MAIL_READ: 'MailPanel',
  GC_MAIL_ALL_DEL: 'MailPanel',
  GC_MAIL_DEL: ['MailPanel', 'MailDetailDialog'],
  GC_MAIL_GET: ['MailPanel', 'MailDetailDialog'],
});
