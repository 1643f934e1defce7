/** Estimates the game server's time from the round trips of the heartbeat. All times are in ms since 1970. */
export class ServerClock {
  /** How far the server is ahead; nothing before its first answer. */
  static offset: number | undefined;
  /** The part of it that counts already. */
  static offsetApply: number | undefined;

  private static sendStamp = 0;
  private static receiveStamp = 0;
  /** The server took its last stamp between these two moments of the local clock. */
  private static lowerStamp = 0;
  private static upperStamp = 0;
  private static lastServerStamp = 0;

  static setSendStamp() {
    ServerClock.sendStamp = Date.now();
  }

  /**
   * Each answer narrows down when the server took its stamp, unless it contradicts the earlier ones. True if the device's
   * clock has been set back since the last one: whatever ends by it would end too late.
   */
  static setReceiveStamp(serverStamp: number) {
    const receiveStamp = Date.now();
    const isSetBack = receiveStamp < ServerClock.receiveStamp;
    ServerClock.receiveStamp = receiveStamp;
    // It may have been set back while the heartbeat was on its way.
    const sendStamp = Math.min(ServerClock.sendStamp, receiveStamp);
    const passed = serverStamp - ServerClock.lastServerStamp;
    const lower = ServerClock.lowerStamp + passed;
    const upper = ServerClock.upperStamp + passed;
    const contradicts = lower > receiveStamp || upper < sendStamp;
    ServerClock.lowerStamp = contradicts ? sendStamp : Math.max(lower, sendStamp);
    ServerClock.upperStamp = contradicts ? receiveStamp : Math.min(upper, receiveStamp);
    ServerClock.lastServerStamp = serverStamp;
    ServerClock.offset = Math.trunc(serverStamp - (ServerClock.lowerStamp + ServerClock.upperStamp) / 2);
    if (isSetBack) ServerClock.setOffsetApply();
    return isSetBack;
  }

  static getServerTime() {
    return Date.now() + (ServerClock.offsetApply ?? 0);
  }

  /** Follows the estimate by 1 ms a call, so that nothing in a room jumps: on slow lines estimates are seconds apart. */
  static verifyClock() {
    const { offset } = ServerClock;
    if (offset !== undefined) {
      const applied = ServerClock.offsetApply ?? offset;
      ServerClock.offsetApply = applied + Math.sign(offset - applied);
    }
    return ServerClock.getServerTime();
  }

  static setOffsetApply() {
    ServerClock.offsetApply = ServerClock.offset;
  }
}
