import { panels } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import type { BaoyuDetail } from '../../../net/wire/records';

const ACTIVATED = 1;
const QUALITY_UP = 2;

function celebrationOf(kind: number, { qualityAttrs }: BaoyuDetail) {
  const isLow = qualityAttrs.length > 0;
  if (kind === ACTIVATED) return isLow ? CommonUpType.HULU_LOW_ACTIVE : CommonUpType.HULU_HIGH_ACTIVE;
  if (kind === QUALITY_UP) return isLow ? CommonUpType.HULU_LOW : CommonUpType.HULU_HIGH;
  return undefined;
}

export const BaoyuDispatch = routes({
  GC_BAOYU_ALL_ATTR_QUERY: { shows: (attrs) => panels.AttrTip.open(attrs) },
  GC_BAOYU_UP: [
    {
      shows(kind, detail, oldAttrs, newAttrs) {
        const celebration = celebrationOf(kind, detail);
        if (celebration) panels.CommonUpPanel.open(celebration, detail, oldAttrs, newAttrs);
      },
      unasked: true,
    },
    (_kind, detail) => {
      panels.GourdUpPanel.GC_BAOYU_DETAIL_QUERY(detail);
      panels.GourdUpPanel.redraw();
    },
  ],
  GC_BAOYU_QUALITY_QUERY: { opens: 'GourdQualityPanel' },
  GC_BAOYU_DETAIL_QUERY: { opens: 'GourdUpPanel' },
  GC_BAOYU_MAIN_QUERY: [
    { opens: 'GourdMainPanel', answers: PanelId.PANEL_ID_1104 },
    () => {
      if (panels.GourdUpPanel.inStage()) panels.GourdUpPanel.refreshTypeList();
    },
  ],
});
