/** What the channels are told for their statistics. */
export const ReportEvent = {
  login: 'login',
  /** The login panel has asked for the connection. */
  connect_start: 'connect_start',
  connect_end: 'connect_end',
  /** A server has become the current one. */
  server_select: 'server_select',
  create_role: 'create_role',
  enter_game: 'enter_game',
  lv_up: 'lv_up',
  change_name: 'change_name',
  exit_game: 'exit_game',
  douyin_scene: 'douyin_scene',
  share_game: 'share_game',
  notice_close: 'notice_close',
  /** With the step's id. */
  guide: 'guide',
} as const;

export type ReportEvent = (typeof ReportEvent)[keyof typeof ReportEvent];
