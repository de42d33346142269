import { md5 } from 'js-md5';
import type { ServerListContent, ServerState } from '#login/channel/ServerListContent';
import playerFeature from '../features/player';
import { world } from '../game/acceptPlayer';
import { serverIdOf, uidInStages, VETERAN_SERVER } from '../game/accounts';
import { LOGIN_SALT } from '../game/loginSalt';
import { noticesOf } from './notices';

/** Newest first; the first open one is offered to new players. */
const SERVERS: readonly [id: number, area: string, name: string, state: ServerState][] = [
  [4, '中原', '嵩阳观', 'MAINTENANCE'],
  [3, '中原', '初入江湖', 'RECOMMEND'],
  [VETERAN_SERVER, '中原', '一代宗师', 'NORMAL'],
  [1, '中原', '策马中原', 'CONGEST'],
  [13, '江南', '西子听雨', 'RECOMMEND'],
  [12, '江南', '柳浪闻莺', 'NORMAL'],
  [11, '江南', '烟雨楼', 'CONGEST'],
  [22, '塞北', '玉门飞雪', 'NORMAL'],
  [21, '塞北', '雁门关', 'CLOSE_REGISTER'],
];

/**
 * The reply of the channel's server-list address. Every server of the list is this process, at `address`.
 * The user's roles begin in those of the stages that the world knows.
 */
export function serverList(
  address: string,
  user: string,
  stages: readonly string[] = [],
): { code: number; content: ServerListContent } {
  const uid = uidInStages(
    user,
    stages.filter((stage) => world.features.stages.has(stage)),
  );
  const timestamp = world.now();
  const content: ServerListContent = {
    account: uid,
    timestamp,
    gameSign: md5(`${uid}${timestamp}${LOGIN_SALT}`),
    servers: SERVERS.map(([id, arenaName, name, states], index) => {
      const sort = SERVERS.length - index;
      return { id, name, arenaName, sort, states, preState: 'NORMAL', address, titleStyleId: index < 2 ? 1 : 0 };
    }),
    records: world.playersOf(uid).map((player) => {
      const { account, name, loggedInAt: loginTime } = player;
      return {
        serverId: serverIdOf(account),
        loginTime,
        chargeMoney: 0,
        name,
        level: player.stateOf(playerFeature).playerVo.level,
      };
    }),
    ipAddress: '本地.江南.网络',
    updateNotices: noticesOf(world.openedAt),
    autoEntryNewServerInfo: { chargeMoney: 0, outlineDays: 30 },
  };
  return { code: 0, content };
}
