export {
  clearMsgQueue,
  connect,
  giveUp,
  handler,
  isConnect,
  isConnecting,
  received,
  sendQueue,
  sent,
} from './socket';
export * from './wire/senders';
