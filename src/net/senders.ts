export {
  clearMsgQueue,
  connect,
  giveUp,
  handler,
  isConnect,
  isConnecting,
  received,
  sendQueue,
} from './socket';
export * from './wire/senders';
