/** What a text is for that the channel looks through before it is sent. */
export const ChatFilterScene = {
  chat: 'chat',
  rename: 'rename',
} as const;

export type ChatFilterScene = (typeof ChatFilterScene)[keyof typeof ChatFilterScene];
