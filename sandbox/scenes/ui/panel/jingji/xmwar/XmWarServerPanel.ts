import { brush, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = popup(
  { width: 520, height: 280, title: '参与区服' },
  upTo(
    '1001-1200服',
    label('', { var: 'txtServers', y: 140, width: 520, align: 'center', fontSize: 36, font: brush, color: ink.title }),
  ),
);
