/** How a pass shows its milestones. A colour with "Light" is that of a milestone already reached. */
interface MilestoneStyle {
  color: string;
  colorLight: string;
  fontSize: number;
  strokeColor: string;
  strokeColorLight: string;
  txtY: number;
  /** The length of the fill between two milestones; 0 for none. */
  rateHeight: number;
  /** Where the line to the second milestone lies. Without it there are no lines. */
  lineY?: number;
  /** The milestone's picture in its row. */
  px: number;
  py: number;
  /** The background of the dialog that unlocks the pass. */
  buyX: number;
  buyY: number;
}

interface Caption {
  x: number;
  y: number;
  color: string;
  strokeColor: string;
}

const caption = (x: number, y: number, color: string, strokeColor: string): Caption => ({ x, y, color, strokeColor });

const types = {
  TYPE_TJMAZE: 2,
  TYPE_PATA: 3,
  TYPE_PATA2: 6,
  TYPE_PATA3: 7,
  TYPE_PATA4: 8,
  TYPE_PATA5: 14,
  TYPE_PATA6: 15,
  TYPE_ICESWORD: 16,
  TYPE_TASK1: 17,
  TYPE_TASK2: 18,
  TYPE_TASK3: 19,
  TYPE_MINE: 20,
  TYPE_LONGTENGSEA: 21,
  TYPE_2048: 22,
  TYPE_MARBLE: 23,
  TYPE_FRUITNINJA: 24,
  TYPE_CAMPTOWER: 25,
  TYPE_FANPAI: 26,
} as const;

const typeDict: Record<number, number> = {
  [types.TYPE_TJMAZE]: 2,
  [types.TYPE_PATA]: 3,
  [types.TYPE_PATA2]: 3,
  [types.TYPE_PATA3]: 3,
  [types.TYPE_PATA4]: 3,
  [types.TYPE_PATA5]: 3,
  [types.TYPE_PATA6]: 3,
  [types.TYPE_ICESWORD]: 16,
  [types.TYPE_TASK1]: 17,
  [types.TYPE_TASK2]: 17,
  [types.TYPE_TASK3]: 17,
  [types.TYPE_MINE]: 20,
  [types.TYPE_LONGTENGSEA]: 21,
  [types.TYPE_2048]: 22,
  [types.TYPE_MARBLE]: 23,
  [types.TYPE_FRUITNINJA]: 24,
  [types.TYPE_CAMPTOWER]: 25,
  [types.TYPE_FANPAI]: 26,
};

const styleDict: Record<number, MilestoneStyle> = {
  2: {
    color: '#dad8cd',
    colorLight: '#f5e8ab',
    fontSize: 26,
    strokeColor: '#6c5130',
    strokeColorLight: '#826644',
    txtY: 63,
    rateHeight: 50,
    lineY: 125,
    px: 91,
    py: 77,
    buyX: -19,
    buyY: -88,
  },
  3: {
    color: '#dad8cd',
    colorLight: '#f5e8ab',
    fontSize: 24,
    strokeColor: '#6c5130',
    strokeColorLight: '#826644',
    txtY: 101,
    rateHeight: 0,
    lineY: 80,
    px: 91,
    py: 72,
    buyX: -35,
    buyY: -98,
  },
  16: {
    color: '#dad8cd',
    colorLight: '#f5e8ab',
    fontSize: 30,
    strokeColor: '#6c5130',
    strokeColorLight: '#826644',
    txtY: 53,
    rateHeight: 65,
    lineY: 125,
    px: 93,
    py: 84,
    buyX: -31,
    buyY: -92,
  },
  17: {
    color: '#242424',
    colorLight: '#543513',
    fontSize: 26,
    strokeColor: '#a7a7a7',
    strokeColorLight: '#edd280',
    txtY: 66,
    rateHeight: 0,
    px: 90,
    py: 78,
    buyX: -29,
    buyY: -131,
  },
  20: {
    color: '#dad8cd',
    colorLight: '#f5e8ab',
    fontSize: 26,
    strokeColor: '#6c5130',
    strokeColorLight: '#826644',
    txtY: 81,
    rateHeight: 50,
    lineY: 120,
    px: 96,
    py: 83,
    buyX: -31,
    buyY: -54,
  },
  21: {
    color: '#ede7d1',
    colorLight: '#f6da86',
    fontSize: 26,
    strokeColor: '#497464',
    strokeColorLight: '#497464',
    txtY: 83,
    rateHeight: 80,
    lineY: 120,
    px: 90,
    py: 83,
    buyX: -18,
    buyY: -88,
  },
  22: {
    color: '#ede7d1',
    colorLight: '#f6da86',
    fontSize: 26,
    strokeColor: '#497464',
    strokeColorLight: '#497464',
    txtY: 78,
    rateHeight: 80,
    lineY: 131,
    px: 90,
    py: 75,
    buyX: -36,
    buyY: -86,
  },
  23: {
    color: '#ede7d1',
    colorLight: '#ede7d1',
    fontSize: 26,
    strokeColor: '#a67022',
    strokeColorLight: '#da9027',
    txtY: 66,
    rateHeight: 65,
    lineY: 123,
    px: 90,
    py: 82,
    buyX: -36,
    buyY: -86,
  },
  24: {
    color: '#fdedc8',
    colorLight: '#ffdb88',
    fontSize: 26,
    strokeColor: '#32383b',
    strokeColorLight: '#32383b',
    txtY: 66,
    rateHeight: 38,
    lineY: 136,
    px: 90,
    py: 83,
    buyX: -36,
    buyY: -86,
  },
  25: {
    color: '#32383b',
    colorLight: '#ffdb88',
    fontSize: 36,
    strokeColor: '#fdedc8',
    strokeColorLight: '#32383b',
    txtY: 66,
    rateHeight: 38,
    lineY: 136,
    px: 90,
    py: 83,
    buyX: -20,
    buyY: -26,
  },
  26: {
    color: '#dad8cd',
    colorLight: '#f5e8ab',
    fontSize: 26,
    strokeColor: '#614e40',
    strokeColorLight: '#826644',
    txtY: 64,
    rateHeight: 52,
    lineY: 126,
    px: 90,
    py: 78,
    buyX: -33,
    buyY: -55,
  },
};

const styleTitlePos: Record<number, { title: Caption; desc: Caption }> = {
  2: { title: caption(48, 88, '#d9c26f', '#000000'), desc: caption(53, 164, '#edd8ad', '#844e3a') },
  3: { title: caption(48, 92, '#d9c26f', '#000000'), desc: caption(53, 164, '#edd8ad', '#844e3a') },
  16: { title: caption(48, 52, '#d9c26f', '#000000'), desc: caption(53, 164, '#edd8ad', '#844e3a') },
  17: { title: caption(48, 90, '#d9c26f', '#000000'), desc: caption(53, 164, '#edd8ad', '#844e3a') },
  20: { title: caption(48, 54, '#d9c26f', '#000000'), desc: caption(53, 164, '#edd8ad', '#844e3a') },
  21: { title: caption(48, 80, '#d9c26f', '#000000'), desc: caption(40, 164, '#414569', '#ded8c5') },
  22: { title: caption(48, 42, '#d9c26f', '#000000'), desc: caption(30, 134, '#cce4e0', '#153130') },
  23: { title: caption(85, 53, '#d9c26f', '#000000'), desc: caption(54, 140, '#f1d573', '#39281d') },
  24: { title: caption(85, 53, '#f5de9f', '#1f493a'), desc: caption(76, 140, '#302f2b', '#c9c893') },
  25: { title: caption(85, 78, '#f5de9f', '#1f493a'), desc: caption(76, 170, '#302f2b', '#c9c893') },
  26: { title: caption(85, 78, '#cbaf72', '#000000'), desc: caption(76, 170, '#e4e5c9', '#315c84') },
};

/** The look of types that have none of their own. */
const PLAIN = typeDict[types.TYPE_TJMAZE];

/** The progress passes: their types, and the looks that they have. */
export const CopyStyle = {
  ...types,
  /** The style group of any type. */
  groupOf: (type: number) => typeDict[type] ?? PLAIN,
  /** How the pass of any type shows its milestones. */
  getStyle: (type: number) => styleDict[CopyStyle.groupOf(type)],
  /** The style group of each type. Its number is also in the names of the group's pictures. */
  typeDict,
  /** By style group. */
  styleDict,
  /** By style group. */
  styleTitlePos,
};
