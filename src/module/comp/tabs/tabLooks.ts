interface Look {
  /** The colour of the label and the picture of the button. */
  normal: readonly [color: string, skin: string];
  selected: readonly [color: string, skin: string];
  /** How wide the outline of the label is, unselected and selected. */
  strokes?: readonly [number, number];
}

export type TabLook = 'row' | 'strip' | 'darkStrip' | 'text' | 'shop' | 'panel' | 'peak' | 'zone';

/** How tab bars look. */
export const tabLooks: Record<TabLook, Look> = {
  /** The tabs of a full page. */
  row: {
    normal: ['#71716f', 'ui/com/common/cm_tab_yeqian1_2.png'],
    selected: ['#e6e0c3', 'ui/com/common/cm_tab_yeqian1_1.png'],
  },
  /** Pages within a tab: a strip on which only the selected one has a picture. */
  strip: {
    normal: ['#6e6f67', ''],
    selected: ['#d2d3bd', 'ui/com/common/cm_tab_yeqian2_1.png'],
  },
  /** The same on a dark page, where the others are to be read, too. */
  darkStrip: {
    normal: ['#aaa390', ''],
    selected: ['#e6e0c3', 'ui/com/common/cm_tab_yeqian2_1.png'],
  },
  /** Texts alone, over a highlight that the panel moves. */
  text: {
    normal: ['#6e6f67', ''],
    selected: ['#d2d3bd', ''],
  },
  shop: {
    normal: ['#775c3b', 'ui/com/shop/btn_fenye2.png'],
    selected: ['#fff6bb', 'ui/com/shop/btn_fenye1.png'],
    strokes: [0, 2],
  },
  /** Tabs with two labels. */
  panel: {
    normal: ['#bdaf92', 'ui/com/panel/tabOff.png'],
    selected: ['#fffacc', 'ui/com/panel/tabOn.png'],
  },
  /** Those of the peak tournament. */
  peak: {
    normal: ['#938a9d', 'ui/com/kingWarFight/rydt_tab3_weixuanzhong.png'],
    selected: ['#3c2b28', 'ui/com/kingWarFight/rydt_tab3_xuanzhong.png'],
  },
  /** Zones, each of which has a picture of its own while it is selected. */
  zone: {
    normal: ['#71716f', 'ui/com/sanjieTop/s_tab_yeqian2.png'],
    selected: ['#e6e0c3', ''],
  },
};
