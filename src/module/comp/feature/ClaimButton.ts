import { attach } from '../../../core/Attach';
import { once } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import { ScaleButton } from '../base/ScaleButton';
import { CLAIMED, OPEN, READY } from './claims';

const WIDTH = 150;
const HEIGHT = 58;

const GLOW = { effect: '$anniu3', scale: 0.74 };
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 128, y: -8 };

export interface ClaimActions {
  /** Asks the server for the reward. */
  claim: () => void;
  /** What is to be pressed for it; "领取" unless it is said. */
  label?: string;
  /** Until this has come it asks no more; without it, until the panel is drawn anew. */
  answer?: keyof Messages;
  /** Leads to where it can be earned; without it there is no button until then. */
  go?: () => void;
  /** What that button says; "前往" unless it is said. */
  goLabel?: string;
  /** Says that it is not reached yet, where there is nowhere to go. */
  tellsUnmet?: boolean;
  /** Where a whole page is full of what can be claimed, red dots tell nothing. */
  hasRed?: boolean;
}

function makeButton(label: string, color: string) {
  const button = new Button(`ui/com/common/cm_btn_${color}2.png`);
  const text = { labelFont: 'MyFont', labelSize: 26, labelColors: '#fff3d6', labelStroke: 2 };
  set(button, text, { sizeGrid: '20,46,20,46', labelStrokeColor: '#4a2c18', label });
  button.addScript(new ScaleButton());
  return button.setSize(WIDTH, HEIGHT);
}

/**
 * Stands at the end of a reward's row: "领取" once it is earned, "前往" before if there is somewhere to go, and a stamp
 * when it has been claimed. However often it is tapped, it asks once.
 *
 *     row.claim.show(state, {
 *       claim: () => MsgSender.CG_JJC_CHENGJIU_REWARD_GET(id),
 *       answer: 'GC_JJC_CHENGJIU_REWARD_GET',
 *     });
 */
export class ClaimButton extends Node {
  private readonly get = this.addChild(makeButton('领取', 'cheng'));
  private readonly go = this.addChild(makeButton('前往', 'lv'));
  private readonly unmet = this.addChild(new Label('未达成'));
  private readonly stamp = this.addChild(new Image('ui/cn/common/img_geted.png'));

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
    set(this.stamp, { centerX: 0, centerY: 0 });
    set(this.unmet, { centerX: 0, centerY: 0, fontSize: 24, color: '#8a8478' });
    this.show(OPEN);
  }

  show(
    state: number,
    {
      claim,
      label = '领取',
      answer,
      go,
      goLabel = '前往',
      tellsUnmet = false,
      hasRed = true,
    }: Partial<ClaimActions> = {},
  ) {
    this.get.visible = state === READY;
    this.get.label = label;
    this.go.visible = state === OPEN && go !== undefined;
    this.go.label = goLabel;
    this.unmet.visible = state === OPEN && !go && tellsUnmet;
    this.stamp.visible = state === CLAIMED;
    attach(this.get, 'glow', state === READY && GLOW);
    attach(this.get, 'red', state === READY && hasRed && RED);
    once(this.get, () => claim?.(), answer);
    this.go.onClick = go;
  }
}
