import { install, type Socket } from '../src/net/install';
import { MsgHandler } from '../src/net/MsgHandler';
import { connect, giveUp } from '../src/net/socket';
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
    send: (frame) => sent.push(decode(frame as ArrayBuffer)),
    close() {},
    onopen: null,
    onclose: null,
    onerror: null,
    onmessage: null,
  };
  install({ openSocket: () => socket });
  giveUp();
  connect('ws://test', 'test');
  socket.onopen?.call(socket as WebSocket, new Event('open'));
  return {
    sent,
    push<Name extends keyof ServerFields>(name: Name, fields?: Given<ServerFields[Name]>) {
      MsgHandler.onMessage({ data: encode(name, fields) });
    },
  };
}
