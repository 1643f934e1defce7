import { frame } from '../../engine/frame';
import type { Node } from '../../engine/node';
import type { BasePanel } from './BasePanel';
import { DOUBLE_TAP_MS } from './PanelMask';

/**
 * Lets a press on a part of a panel, or anywhere on it, close the panel. The second of two quick taps doesn't: it was
 * meant for what has brought the panel.
 */
export function closeAtTap(panel: BasePanel, part: Node = panel) {
  part.onClick = () => {
    if (frame.now - panel.showedAt >= DOUBLE_TAP_MS) panel.close();
  };
}
