import { presses } from '../engine/presses';
import { timers } from '../engine/timers';
import { outside, type Socket, type SocketListener } from './install';
import { MsgHandler } from './MsgHandler';
import { forgetPace, isSlow } from './pace';
import type { Kind } from './questions';
import { forgetRequests, noteLost, noteRepeated, noteRequest, noteSent, type Request, requestsOf } from './requests';
import type { ClientFields } from './wire/messages';
import { finish } from './writer';

const OPEN = 1;
const CLOSED = 3;

/** Asks for any panel, whose id is the first that it says. */
const PANEL_OPEN = 'CG_PANEL_OPEN';
/** Where a frame begins to say something. */
const BODY = 4;

/** These open the way for what waits. */
const FIRST = ['CG_ASK_LOGIN', 'CG_HEART_BEAT'];

/** A phone that changes networks may never hear that its attempt has failed. */
const LONGEST_ATTEMPT = 10_000;

/** The socket is open and may be written to. */
export let isConnect = false;
/** The player has been cut off, and isn't back yet. */
export let isLost = false;
/** A socket is being opened. */
export let isConnecting = false;
/** How many frames have come in since the page was loaded. */
export let received = 0;
export let handler: SocketListener = MsgHandler;

let socket: Socket | undefined;
/** What waits until the server has taken the player back, oldest first. */
let queue: ArrayBuffer[] = [];
/** How many of them were said before the last connection was lost. */
let overdue = 0;
let isMuted = false;

export function connect(url: string, account: string) {
  if (isConnect) return console.log('msg connect 连接已存在');
  if (isConnecting) return console.log('msg connect 正在连接中');
  giveUp();
  handler = outside.exportedHandler() ?? MsgHandler;
  try {
    socket = outside.openSocket(url);
  } catch {
    // The address may carry a token: neither it nor the error, which repeats it, belongs on the console.
    console.error('No socket can be opened to the address of the server');
    return handler.onError(CLOSED);
  }
  isConnecting = true;
  listen(socket, account);
  timers.once(LONGEST_ATTEMPT, outside, stopWaiting);
}

function stopWaiting() {
  if (!isConnecting || !socket) return;
  const { readyState } = socket;
  giveUp();
  handler.onFailed(readyState);
}

function listen(own: Socket, account: string) {
  const end = () => {
    disconnect();
    own.close();
  };
  own.binaryType = 'arraybuffer';
  own.onopen = () => {
    isConnecting = false;
    isConnect = own.readyState === OPEN;
    isLost &&= !isConnect;
    const lasting = noteLost();
    queue.unshift(...lasting);
    overdue += lasting.length;
    if (isConnect) handler.onConnect(account);
    else handler.onFailed(own.readyState);
  };
  own.onclose = () => {
    end();
    handler.onClose(own.readyState);
  };
  own.onerror = () => {
    end();
    handler.onError(own.readyState);
  };
  own.onmessage = (event) => {
    received++;
    handler.onMessage(event);
  };
}

function disconnect() {
  isLost ||= isConnect;
  isConnect = isConnecting = false;
}

/** Leaves the present socket for good: it is closed, and nothing that it still does is heard. */
export function giveUp() {
  disconnect();
  if (!socket) return;
  socket.onopen = socket.onclose = socket.onerror = socket.onmessage = null;
  socket.close();
  socket = undefined;
}

/** The last step of every sender. A deed that is still to be answered isn't said again. */
export function send(id: number, name: keyof ClientFields, kind: Kind = 'does', lasts = false) {
  const frame = finish(id);
  if (isMuted) return;
  if (!frame) return outside.tip('内容过长，无法发送');
  const question = name === PANEL_OPEN ? new DataView(frame).getInt32(BODY) : name;
  // What was said earlier may still wait for the server to take the player back.
  const isInTurn = !queue.length || FIRST.includes(name);
  const isOut = isConnect && socket?.readyState === OPEN && isInTurn;
  // What comes before this heartbeat is back can't be about the deed.
  if (isOut && kind === 'does' && isSlow()) outside.connection.beat?.();
  if (!noteRequest(question, kind, frame, isOut, lasts)) return;
  if (kind === 'does' || (kind === 'freely' && presses.current)) presses.said = presses.current || presses.count;
  if (isOut) socket!.send(frame);
  else queue.push(frame);
}

/** The server has taken the player back: what the last connection has left goes out, then what `resume` asks, then the rest. */
export function sendQueue(resume?: () => void) {
  const waiting = queue.splice(overdue);
  flush();
  overdue = queue.length;
  resume?.();
  queue.push(...waiting);
  flush();
}

/** What the socket can't take any more stays for the next one. */
function flush() {
  while (queue.length && socket?.readyState === OPEN) {
    const frame = queue.shift()!;
    noteSent(frame);
    socket.send(frame);
  }
}

/**
 * Asks the same once more. What is still without an answer does what it was meant to; otherwise the answer only tells how
 * things are now, and opens nothing.
 */
export function repeat({ question, kind, frame, sentAt }: Request) {
  if (sentAt < Number.POSITIVE_INFINITY)
    noteRepeated(requestsOf(() => noteRequest(question, kind, frame.slice(0), true)));
  else noteSent(frame);
  socket?.send(frame);
}

/** A new login: what was still to be said belongs to the former one. */
export function clearMsgQueue() {
  queue = [];
  overdue = 0;
  forgetRequests();
  forgetPace();
}

/** Whatever `work` would send goes nowhere. */
export function muted(work: () => void) {
  const before = isMuted;
  isMuted = true;
  try {
    work();
  } finally {
    isMuted = before;
  }
}
