/** Where the socket's own events go; the session listens. */
export interface Connection {
  onConnect(account: string): void;
  onFailed(readyState: number): void;
  onError(readyState: number): void;
  onClose(readyState: number): void;
  /** Somebody waits for an answer: a heartbeat would tell whether it still comes. */
  beat?(): void;
}

export interface SocketListener extends Connection {
  onMessage(event: { data: ArrayBuffer }): void;
}

/** The part of a WebSocket that the client uses. */
export type Socket = Pick<
  WebSocket,
  'binaryType' | 'readyState' | 'send' | 'close' | 'onopen' | 'onclose' | 'onerror' | 'onmessage'
>;

export const nobody: Connection = { onConnect() {}, onFailed() {}, onError() {}, onClose() {} };

/** What the layers above lend to this folder, which imports none of them. */
export const outside = {
  /** The translation of a text. */
  getLang: (text: string) => text,
  /** Tells the player something in a floating line. */
  tip: (text: string) => console.warn(text),
  /** The singleton of a panel or scene by its class name. */
  panel: (name: string): unknown => {
    throw new Error(`No panels are installed, ${name} is asked for`);
  },
  /** Has the open pages told anew. */
  renew: () => {},
  /** The player is still on his way into the game, or has a fight before him. */
  isBusy: () => false,
  connection: nobody,
  /** `MsgHandler` as the host page has it, where it may have been wrapped; none means our own. */
  exportedHandler: (): SocketListener | undefined => undefined,
  openSocket: (url: string): Socket => new WebSocket(url),
};

export function install(functions: Partial<typeof outside>) {
  Object.assign(outside, functions);
}
