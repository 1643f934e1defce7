import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/ui';
import { type ChatRecord, getMiniHead, getMiniMsg } from './chatMarkup';

/** What somebody says, as small as maps have room for. */
export class MiniChatLine extends HtmlText {
  private record: ChatRecord | undefined;

  constructor() {
    super();
    set<HtmlText>(this, { raw: true, width: 250, fontSize: 17, color: '#fff000', leading: 1, mouseEnabled: false });
  }

  get data() {
    return this.record;
  }
  set data(record: ChatRecord | undefined) {
    this.record = record;
    this.html = record ? getMiniHead(record) + getMiniMsg(record) : '';
  }
}
