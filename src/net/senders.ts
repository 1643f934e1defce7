export { clearMsgQueue, connect, giveUp, handler, isConnect, isConnecting, sendQueue } from './socket';
export * from './wire/senders';
