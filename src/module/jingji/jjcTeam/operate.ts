import { hold, once, panels } from '../../../core/screen';
import type { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';

const YES_NO = 2;

interface Operation {
  /** What the server calls it. */
  operation: number;
  title: string;
  /** Markup. */
  question: () => string;
}

/** Lets a button do something to the team, or to one of its members, if the player is sure: once, and not yet again. */
export function operate(button: Button, { operation, title, question }: Operation, uuidOf = () => '') {
  once(button, () => {
    const uuid = uuidOf();
    const act = () => {
      MsgSender.CG_JJCTEAM_OPER(operation, uuid);
      hold(button, 'GC_JJCTEAM_QUERY');
    };
    panels.Alert.open4(YES_NO, question(), title, act, null, 'center');
  });
}
