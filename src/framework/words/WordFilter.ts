import { App } from '../App';
import { TimeWaitFor } from '../core/TimeWaitFor';
import { ChannelFlag } from '../device/ChannelFlag';
import { HttpHelper } from '../loader/HttpHelper';
import { processChatFourMessage, processChatMessage } from './chatRules';
import { KeywordIndex } from './KeywordIndex';

/** What a text is for, as the host's text check wants to know it. */
export const TextCheckScene = { info: 1, chat: 2, social: 4 } as const;
export type TextCheckScene = (typeof TextCheckScene)[keyof typeof TextCheckScene];

/** The host's own text check: null when it has none, else whether the text may be used. */
type PlatformCheck = (text: string, scene: number) => Promise<{ result: boolean } | null>;

const FILE = 'forbiddenWords';
const CHINESE = /[^\u4e00-\u9fbb]/g;
const LONGEST_MARK = 31;
/** Nobody waits longer for a list that comes late: the server has a list of its own. */
const PATIENCE_MS = 3000;

/** Keeps forbidden words out of what players write: names are refused, chat lines are masked. */
export class WordFilter {
  /** Filled by the channel. */
  static platformCheck: PlatformCheck | null = null;
  private static index = new KeywordIndex([]);
  private static isInit = false;
  private static loading: Promise<void> | undefined;

  /** Fetches the list once. A list that could not be fetched is asked for again at the next use. */
  static init(): Promise<void> {
    if (WordFilter.isInit) return Promise.resolve();
    WordFilter.loading ??= WordFilter.load().finally(() => {
      WordFilter.loading = undefined;
    });
    return WordFilter.loading;
  }

  /** Makes a list of words the current one. */
  static useWords(words: readonly string[]): void {
    WordFilter.index = new KeywordIndex(words);
    WordFilter.isInit = true;
  }

  /** The text as other players may see it. */
  static replace(text: string | null | undefined): string {
    if (!text) return '';
    void WordFilter.init();
    const masked = WordFilter.mask(text);
    if (!App.config?.checkFlag(ChannelFlag.CHAT_MESSAGE_FORBIDDEN_ON)) return masked;
    return processChatMessage(processChatFourMessage(masked));
  }

  /** Whether a text that a player chose may not be used. */
  static async isForbidden(text: string, scene: TextCheckScene = TextCheckScene.chat): Promise<boolean> {
    if (!text) return false;
    if (!WordFilter.isInit) await Promise.race([WordFilter.init(), TimeWaitFor.WaitForMS(PATIENCE_MS)]);
    if (WordFilter.mask(text) !== text) return true;
    return WordFilter.msgSecCheck(text, scene);
  }

  /** What the host alone says. Without an answer the text may be used. */
  static async msgSecCheck(text: string, scene: TextCheckScene): Promise<boolean> {
    const answer = await WordFilter.platformCheck?.(text, scene);
    return answer?.result === false;
  }

  static reset(): void {
    WordFilter.platformCheck = null;
    WordFilter.index = new KeywordIndex([]);
    WordFilter.isInit = false;
  }

  /** A word that other characters were put into is found too; then only the Chinese characters stay. */
  private static mask(text: string): string {
    const chinese = text.replace(CHINESE, '');
    const masked = WordFilter.index.replace(chinese, markOf);
    return masked === chinese ? WordFilter.index.replace(text, markOf) : masked;
  }

  private static async load(): Promise<void> {
    if (!App.config) return;
    const address = App.config.getDataFilePath(FILE, 'txt');
    if (!address) {
      WordFilter.useWords([]);
      return;
    }
    const text = await HttpHelper.http(address);
    if (typeof text === 'string') WordFilter.useWords(text.split('\n'));
    else App.log.error('The list of forbidden words could not be fetched');
  }
}

function markOf(length: number): string {
  return '*'.repeat(Math.min(length, LONGEST_MARK));
}
