import { ReportEvent } from '../../core/tables/ReportEvent';
import type { BuyItem } from '../../net/wire/records';
import { filterText, type Verdict, verdictOf } from './filterText';
import { offered } from './offered';
import type { ChannelSdk } from './PlatformData';
import { type ChannelOrder, channelOrder, roleReport } from './roleRecords';

/** What the publisher's statistics call the events that they want to hear of. */
const actions: { [Event in ReportEvent]?: string } = {
  [ReportEvent.server_select]: 'serverSelect',
  [ReportEvent.create_role]: 'roleCreate',
  [ReportEvent.enter_game]: 'enterGame',
  [ReportEvent.lv_up]: 'roleLevelUp',
  [ReportEvent.change_name]: 'changeName',
};

type Report = ReturnType<typeof roleReport>;
type AskFilter = (text: string, scene: string, answer: (verdict: Verdict) => void) => void;

interface HostKit {
  /** Where reports, texts and orders go; unless given, to the publisher's functions on the page's global object. */
  report?: () => ((report: Report) => unknown) | undefined;
  filter?: () => AskFilter | undefined;
  pay?: () => ((order: ChannelOrder) => unknown) | undefined;
  /** What the host wants to have in an order beyond the usual. */
  order?: (buy: BuyItem) => Partial<ChannelOrder>;
  onReported?: () => void;
}

const askPublisher = (): AskFilter | undefined => {
  const chatFilter = offered('chatFilter');
  return (
    chatFilter && ((text, scene, answer) => chatFilter(text, scene, (result: unknown) => answer(verdictOf(result))))
  );
};

/** The rules that all builds of the publisher share. Without the host's function nothing happens, and texts pass. */
export function miniGameSdk({
  report: reporter = () => offered('dataReport'),
  filter = askPublisher,
  pay: payer = () => offered('bwkPay'),
  order = () => ({}),
  onReported,
}: HostKit = {}): Required<ChannelSdk> {
  let hasEntered = false;
  return {
    report(event) {
      const action = actions[event];
      if (!action || (event === ReportEvent.enter_game && hasEntered)) return;
      const send = reporter();
      if (!send) return;
      hasEntered ||= event === ReportEvent.enter_game;
      send(roleReport(action));
      onReported?.();
    },
    chatFilter(text, pass, scene, place) {
      const ask = filter();
      if (ask) filterText(text, pass, (answer) => ask(text, scene, answer), `${scene} ${place}`);
      else pass(text);
    },
    pay: (buy, cnt) => payer()?.({ ...channelOrder(buy, cnt), ...order(buy) }),
  };
}
