/**
 * What the content server says of one channel, with everything taken over from its parents. The spellings
 * are the server's; a feature enters its own setting here.
 */
export interface ChannelConfig {
  /** The adapter of the channel's platform. */
  name?: string;
  flags?: string[];
  /** Name of the entry that supplies what is missing here; "default" when absent. */
  default?: string;
  /** Published code version. */
  mainVersion?: number | string;
  agent?: number | string;

  /** Where the server list is asked for. */
  serverPath?: string;
  /** Given to the platform as it is. */
  sdkParam?: { channelId?: string; [member: string]: unknown };
  /** The lowest version of the installed app that may enter a server. */
  curappVersion?: number;
  /** On the first login the suggested server is entered without a choice. */
  autoEnterNewSever?: boolean;
  /** The figures a new player chooses from. */
  createRoleIndexs?: number[];

  /** The texts a player agrees to, by their kind: a file of the game, or an address that goes first. */
  userUrl?: string[];
  userHttpUrl?: string[];
  /** Copyright and licence, and the page that a touch on them opens. */
  makeCopysInfo?: string;
  icpJump?: string;
  /** Age from which the game may be played: 12 or 16. */
  cadpa?: number;
  customLoginUrl?: string;
  customLogoUrl?: string;

  /** Ids of the videos that bring a reward, by their kind; "default" for all others. */
  videoId?: Record<string, string>;
  /** Ids of the messages a player can subscribe to, by their name. */
  templates?: Record<string, string>;
  customerInfo?: CustomerInfo;
  payCallbackURL?: string;
  /** Purchases open the window for trying them out, not the platform's payment. */
  usedebugPay?: boolean;
  /** Where uncaught errors are reported; nowhere when empty. */
  upErrorUrl?: string;
  [member: string]: unknown;
}

/** The personal contact of players who have charged much. */
export interface CustomerInfo {
  wxAccount: string;
  /** Names of pictures on the content server. */
  qrCodeImg: string;
  avatarImg: string;
  /** The total charge from which it is offered, in tenths of a yuan. */
  customerOpenCondition: number;
}

const DEFAULT = 'default';
const MAX_PARENTS = 10;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The entry that stands under the key itself: a key such as "constructor" finds nothing. */
const ownEntry = (channels: object, key: string): Record<string, unknown> | undefined => {
  const entry = Object.hasOwn(channels, key) ? (channels as Record<string, unknown>)[key] : undefined;
  return isRecord(entry) ? entry : undefined;
};

/** The channel of that key; each member comes whole from the nearest entry that has it. */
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
