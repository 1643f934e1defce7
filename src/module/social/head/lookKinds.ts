import type { TabRow } from '../../comp/tabs/TabHost';
import { BUBBLE, FIGURE, FRAME, HEAD, TITLE } from './looks';

/** Everything that belongs to some of the tabs only. */
export const parts = [
  ...(['listHeads', 'listFrames', 'listTitles', 'listBubbles'] as const),
  ...(['boxHead', 'boxFigure', 'boxTitle', 'boxBubble', 'boxAttrs', 'txtSource'] as const),
] as const;

export interface LookKind extends TabRow {
  kind: number;
  list: Extract<(typeof parts)[number], `list${string}`>;
  shown: readonly (typeof parts)[number][];
}

export const lookKinds: readonly LookKind[] = [
  { label: '头像', kind: HEAD, list: 'listHeads', shown: ['listHeads', 'boxHead', 'txtSource'] },
  { label: '头像框', kind: FRAME, list: 'listFrames', shown: ['listFrames', 'boxHead'] },
  { label: '形象', kind: FIGURE, list: 'listHeads', shown: ['listHeads', 'boxFigure', 'txtSource'] },
  { label: '称号', kind: TITLE, list: 'listTitles', shown: ['listTitles', 'boxTitle', 'boxAttrs'] },
  { label: '气泡', kind: BUBBLE, list: 'listBubbles', shown: ['listBubbles', 'boxBubble', 'txtSource'] },
];
