import { world } from '../game/acceptPlayer';
import { serverIdOf } from '../game/GameWorld';

const DAY_MS = 86_400_000;

/** The reply of the channel's server-list address. Every server of the list is this process. */
export function serverList(gameServer: string, uid: string): unknown {
  const server = (id: number, name: string, states: string) => {
    return { id, name, arenaName: '江湖', sort: id, states, preState: 'NORMAL', address: gameServer, titleStyleId: 1 };
  };
  const records = world.playersOf(uid).map((player) => ({
    serverId: serverIdOf(player.account),
    loginTime: Date.now(),
    chargeMoney: 0,
    name: player.name,
    level: 1,
  }));
  return {
    code: 0,
    content: {
      account: uid,
      servers: [
        server(3, '华山论剑', 'RECOMMEND'),
        server(2, '桃花岛', 'NORMAL'),
        server(1, '侠客行', 'CONGEST'),
        server(4, '光明顶', 'MAINTENANCE'),
      ],
      records,
      ipAddress: '本地.江南.网络',
      updateNotices: [
        {
          createTime: Date.now() - DAY_MS,
          title: '欢迎',
          content: '<b>欢迎来到江湖</b><br/>这里是本地的世界：重新启动后，一切从头开始。',
        },
      ],
      autoEntryNewServerInfo: { chargeMoney: 0, outlineDays: 30 },
    },
  };
}
