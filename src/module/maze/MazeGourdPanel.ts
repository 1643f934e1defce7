import { all, controlsIn, panel, register } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, HtmlText, type Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { TjmazeHuluInfo } from '../../net/wire/records';
import { Encounter } from './Encounter';

const parts = { ...all(HtmlText, 'txtName', 'txtDesc'), btnChoose: Button };
const descLook = { width: 126, fontSize: 20, color: '#53514b', leading: 3, wordWrap: true };

/** A gourd with three blessings, of which one can be had. */
export class MazeGourdPanel extends panel(
  {
    scene: 'ui/panel/maze/MazeGourdPanel.scene',
    controls: { ...all(parts, 'card1', 'card2', 'card3') },
  },
  Encounter,
) {
  private id = 0;
  private gourds: readonly TjmazeHuluInfo[] = [];
  private canChoose = false;

  GC_TJMAZE_HULU_QUERY(id: number, gourds: readonly TjmazeHuluInfo[], type: number) {
    this.id = id;
    this.gourds = gourds;
    this.canChoose = type === 1;
  }

  protected override draw() {
    const { card1, card2, card3 } = this.ui;
    for (const [index, card] of [card1, card2, card3].entries()) this.drawCard(card, this.gourds[index]);
  }

  private drawCard(card: Node, gourd: TjmazeHuluInfo | undefined) {
    card.visible = gourd !== undefined;
    if (!gourd) return;
    const { txtName, txtDesc, btnChoose } = controlsIn(card, parts);
    set(txtName, { align: 'center', html: gourd.name });
    set(txtDesc, descLook, { html: gourd.desc });
    btnChoose.visible = this.canChoose;
    btnChoose.onClick = () => {
      MsgSender.CG_TJMAZE_HULU_SELECT(this.id, gourd.huluID);
      this.close();
    };
  }
}

register({ MazeGourdPanel });
