/**
 * The content server's settings for one channel, including those inherited from its parents. The spellings are the
 * server's. Features add their own settings here.
 */
export interface ChannelConfig {
  /** The name of the adapter for the channel's platform. */
  name?: string;
  flags?: string[];
  /** Name of the parent entry, which supplies missing settings. Without this it is "default". */
  default?: string;
  /** The version of the published code. */
  mainVersion?: number | string;
  agent?: number | string;

  /** Address of the server list. */
  serverPath?: string;
  /** Passed to the platform unchanged. */
  sdkParam?: { channelId?: string; [member: string]: unknown };
  /** The lowest version of the installed app that can enter a server. */
  curappVersion?: number;
  /** On the first login, the player enters the suggested server without a choice. */
  autoEnterNewSever?: boolean;
  /** The figures from which a new player can choose. */
  createRoleIndexs?: number[];

  /** The texts to which a player agrees, by kind: files of the game, and addresses, which are tried first. */
  userUrl?: string[];
  userHttpUrl?: string[];
  /** The copyright and licence text, and the page that a tap on it opens. */
  makeCopysInfo?: string;
  icpJump?: string;
  /** The age from which the game may be played: 12 or 16. Only 12 has a picture of its own. */
  cadpa?: number;
  customLoginUrl?: string;
  customLogoUrl?: string;

  /** Ids of the videos that bring a reward, by purpose. "default" is for all others. */
  videoId?: Record<string, string>;
  /** Ids of the messages a player can subscribe to, by their name. */
  templates?: Record<string, string>;
  customerInfo?: CustomerInfo;
  payCallbackURL?: string;
  /** Purchases open a window for testing instead of the platform's payment. */
  usedebugPay?: boolean;
  /** The address for reports of uncaught errors. If empty, none are sent. */
  upErrorUrl?: string;
  [member: string]: unknown;
}

/** The personal contact for players who have paid much. */
export interface CustomerInfo {
  wxAccount: string;
  /** Names of pictures on the content server. */
  qrCodeImg: string;
  avatarImg: string;
  /** The total payments from which the contact is offered, in tenths of a yuan. */
  customerOpenCondition: number;
}

const DEFAULT = 'default';
const MAX_PARENTS = 10;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Only entries of the object itself count, as a key such as "constructor" would find something else. */
const ownEntry = (channels: object, key: string): Record<string, unknown> | undefined => {
  const entry = Object.hasOwn(channels, key) ? (channels as Record<string, unknown>)[key] : undefined;
  return isRecord(entry) ? entry : undefined;
};

/** The settings of a channel. Each one is taken whole from the nearest entry in the chain that has it. */
export function resolveChannel(channels: object, key: string): ChannelConfig | null {
  const own = ownEntry(channels, key);
  if (!own) return null;
  const channel = { ...own };
  let parent = String(own.default ?? DEFAULT);
  for (let round = 0; round < MAX_PARENTS; round++) {
    const entry = ownEntry(channels, parent);
    for (const [name, value] of Object.entries(entry ?? {})) {
      if (!Object.hasOwn(channel, name) && name !== '__proto__') channel[name] = value;
    }
    if (parent === DEFAULT) break;
    parent = String(entry?.default ?? DEFAULT);
  }
  return channel;
}
