import { ChannelFlag } from '#framework/device/ChannelFlag';
import { LOGIN_SALT } from '../game/loginSalt';
import { dataFiles } from './dataFiles';

/** One process serves one version of everything. */
export const VERSION = String(Date.now());

/** What the content server has in "remoteRes". */
export const REMOTE_PICTURES = ['big_maze', 'head_lady'];

/** The version map. A data file that it does not list counts as unpublished. */
export async function versions(): Promise<Record<string, string>> {
  const names = ['channel', 'gameConfig', 'ABConfig', ...REMOTE_PICTURES, ...(await dataFiles()).keys()];
  return Object.fromEntries(names.map((name) => [name, VERSION]));
}

const FLAGS = [
  ChannelFlag.DEBUG_ON,
  ChannelFlag.USE_WS,
  ChannelFlag.CHOOSE_SERVER_ON,
  ChannelFlag.OPEN_MANHUA,
  ChannelFlag.START_BATTLE_ON,
  ChannelFlag.USERAGREE_ON,
  ChannelFlag.AGREE_CHOOSE_XIANYI_YINSI_ON,
  ChannelFlag.ERROR_REFRESH_OFF,
  ChannelFlag.UI_CLEAR_ON,
];

/** Without a game id the client shows its test login; `local`, which the bare address leads to, plays the game. */
export const channels = {
  default: {
    name: 'local',
    agent: '1',
    mainVersion: '1',
    serverPath: 'config/serverlist.json',
    flags: [...FLAGS, ChannelFlag.ADVERTISEMENT_OFF],
    usedebugPay: true,
    signSalt: LOGIN_SALT,
    cadpa: 12,
    // User agreement, privacy policy and the tip about the player's age, by the names of their data files.
    userUrl: ['userAgreement', 'privacyPolicy', 'ageTip'],
    makeCopysInfo:
      '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。<br/>适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
  },
  local: {},
  /** As on a mini-game host: videos, invitations, the favourite, the sidebar, and a contact for those who pay. */
  mini: {
    name: 'localHost',
    flags: [...FLAGS, ChannelFlag.FISSION_ON, ChannelFlag.COLLECT_SHARE_ON, ChannelFlag.SUBSCRIBE_ON],
    templates: { OFFLINE_REWARD: 'offline_reward' },
    sdkParam: { pid: 1 },
    customerInfo: {
      wxAccount: 'jianghu_xiaoyu',
      qrCodeImg: 'big_maze',
      avatarImg: 'head_lady',
      customerOpenCondition: 1000,
    },
  },
};

/** Everything comes from loopback: nothing is gained by asking for less at once, or by waiting before a new try. */
export const gameConfig = {
  loadingTimeout: 500,
  maxConcurrency: 16,
  maxRequestsPerFrame: 64,
  maxRetryCount: 1,
  retryInterval: 200,
};
