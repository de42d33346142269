import { md5 } from 'js-md5';
import type { ServerListContent, ServerState, ServerVo } from '#login/channel/ServerListContent';
import { world } from '../game/acceptPlayer';
import { serverIdOf } from '../game/GameWorld';
import { LOGIN_SALT } from '../game/loginSalt';

const DAY_MS = 86_400_000;

/** The reply of the channel's server-list address. Every server of the list is this process, at `address`. */
export function serverList(address: string, uid: string): { code: number; content: ServerListContent } {
  const server = (id: number, name: string, states: ServerState): ServerVo => {
    return { id, name, arenaName: '江湖', sort: id, states, preState: 'NORMAL', address, titleStyleId: 1 };
  };
  const timestamp = Date.now();
  const content: ServerListContent = {
    account: uid,
    timestamp,
    gameSign: md5(`${uid}${timestamp}${LOGIN_SALT}`),
    servers: [
      server(4, '光明顶', 'MAINTENANCE'),
      server(3, '华山论剑', 'RECOMMEND'),
      server(2, '桃花岛', 'NORMAL'),
      server(1, '侠客行', 'CONGEST'),
    ],
    records: world.playersOf(uid).map(({ account, name }) => {
      return { serverId: serverIdOf(account), loginTime: timestamp, chargeMoney: 0, name, level: 1 };
    }),
    ipAddress: '本地.江南.网络',
    updateNotices: [
      {
        createTime: timestamp - DAY_MS,
        title: '欢迎',
        content: '欢迎来到江湖！<br/>这里是本地的世界：重新启动后，一切从头开始。',
      },
    ],
    autoEntryNewServerInfo: { chargeMoney: 0, outlineDays: 30 },
  };
  return { code: 0, content };
}
