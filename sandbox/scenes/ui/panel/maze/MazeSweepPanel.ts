import { encounter } from '../../../encounters';
import { brush, button, html, ink, label } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

const TEXT = '快速通关能以最大收益奖励直接通关阴阳幻境，并且能够触发商店事件，是否快速通关？';

export const scene = encounter(
  { width: 640, height: 520, title: 'ui/cn/maze/font_kuaisutongguan.png' },
  upTo(TEXT, html({ html: TEXT, x: 60, y: 110, width: 520, wordWrap: true, lineHeight: 32 })),
  label('奖励预览', { centerX: 0, y: 220, font: brush, fontSize: 28, color: ink.title }),
  slotRow('rewards', 5, { centerX: 0, y: 268, scaleX: 0.8, scaleY: 0.8 }),
  button('btnOK', '确定', { centerX: 0, y: 396 }),
);
