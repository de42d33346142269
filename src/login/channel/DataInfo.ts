/** The player as the channel's platform gets to know them. */
export class DataInfo {
  uid = '';
  serverName = '';
  serverId = 1;
  playerName = '';
  playerID: number | string = 0;
  playerLevel = 1;
  /** Not set here. Platforms take `playerLevel` instead. */
  oldPlayerLevel: number | undefined;
  playerVip = 0;
  playerCreateTime = 0;
  playerUpLevelTime: number | undefined;
  /** Server time in milliseconds. */
  now = 0;
  /** The player's guild. The spelling is that of the platforms. */
  sociaty = '';
  sociatyId = '';
  lastMoney = 0;
  lastCoin = 0;
  fight = 0;
  exp = 0;
  otherInfo: Record<string, unknown> = {};
  visitor = true;
  totalChargeMoney = 0;
}
