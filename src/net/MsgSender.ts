/** Everything that goes out: the connection, and a function for each message of the client, named after it. */
export * as MsgSender from './senders';
