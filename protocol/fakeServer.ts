import { askAgain } from '../src/core/ui/askAgain';
import { asPartOf, presses } from '../src/engine/presses';
import { install, nobody, type Socket } from '../src/net/install';
import { MsgHandler } from '../src/net/MsgHandler';
import { questionsOf } from '../src/net/questions';
import { noteHeard, noteRequest, resume, unansweredOf } from '../src/net/requests';
import { clearMsgQueue, connect, giveUp, sendQueue } from '../src/net/socket';
import type { ServerFields } from '../src/net/wire/messages';
import { type ClientMessage, decode, encode, type Given } from './codec';

/**
 * A game server inside a test: `sent` holds what the client has said, `push` answers.
 * The connection is open when it is returned.
 */
export function fakeServer() {
  const sent: ClientMessage[] = [];
  const socket: Socket = {
    binaryType: 'arraybuffer',
    readyState: 1,
    send(frame) {
      // What `bring` has asked says nothing when it is repeated.
      if ((frame as ArrayBuffer).byteLength) sent.push(decode(frame as ArrayBuffer));
    },
    close() {},
    onopen: null,
    onclose: null,
    onerror: null,
    onmessage: null,
  };
  const answer = (data: ArrayBuffer) => MsgHandler.onMessage({ data });
  install({ openSocket: () => socket, renew: askAgain, connection: { ...nobody, beat: noteHeard } });
  const open = () => {
    connect('ws://test', 'test');
    socket.onopen?.call(socket as WebSocket, new Event('open'));
  };
  giveUp();
  clearMsgQueue();
  open();
  const push = <Name extends keyof ServerFields>(name: Name, fields?: Given<ServerFields[Name]>) =>
    answer(encode(name, fields));
  const sentNow = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)]);
  return {
    sent,
    /** What the client has said since this was last asked: each message's name and fields. */
    sentNow,
    /** The same, a line of text each. */
    said: () => sentNow().map((message) => message.join(' ').trim()),
    /**
     * Answers a question that the player has just asked with a press, and with it whatever is still open of the kind.
     * `meanwhile` is what he does before the answer.
     */
    bring<Name extends keyof ServerFields>(name: Name, fields?: Given<ServerFields[Name]>, meanwhile = () => {}) {
      const questions = questionsOf(name);
      asPartOf(++presses.count, () => noteRequest(questions[0], 'asks', new ArrayBuffer(0), true), true);
      meanwhile();
      for (const _ of unansweredOf(questions)) push(name, fields);
    },
    push,
    /** The connection is lost; what the function returned does brings it back, and sends what was asked meanwhile. */
    cut() {
      giveUp();
      return () => {
        open();
        resume();
        sendQueue();
      };
    },
  };
}
