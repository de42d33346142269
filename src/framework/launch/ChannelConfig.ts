/** What the content server says of one channel, with everything taken over from its parents. */
export interface ChannelConfig {
  /** The adapter of the channel's platform. */
  name?: string;
  flags?: string[];
  /** Name of the entry that supplies what is missing here; "default" when absent. */
  default?: string;
  /** Published code version. */
  mainVersion?: number | string;
  agent?: number | string;
  serverPath?: string;
  sdkParam?: unknown;
  curappVersion?: number;
  /** The spelling is the server's. */
  autoEnterNewSever?: boolean;
  [member: string]: unknown;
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
