import { App } from '../App';
import { TimeWaitFor } from '../core/TimeWaitFor';
import { ChannelFlag } from '../device/ChannelFlag';
import { HttpHelper } from '../loader/HttpHelper';
import { processChatFourMessage, processChatMessage } from './chatRules';
import { KeywordIndex } from './KeywordIndex';

/** The purpose of a text, for the host's text check. */
export const TextCheckScene = { info: 1, chat: 2, social: 4 } as const;
export type TextCheckScene = (typeof TextCheckScene)[keyof typeof TextCheckScene];

/** The host's text check. Null when it has none, otherwise whether the text may be used. */
type PlatformCheck = (text: string, scene: number) => Promise<{ result: boolean } | null>;

const FILE = 'forbiddenWords';
const CHINESE = /[^\u4e00-\u9fbb]/g;
const LONGEST_MARK = 31;
/** How long a player waits for a late word list. After that the text passes, as the server has a list of its own. */
const PATIENCE_MS = 3000;

/** Finds forbidden words in texts of players: names are refused, and chat lines are masked. */
export class WordFilter {
  /** The channel sets this. */
  static platformCheck: PlatformCheck | null = null;
  private static index = new KeywordIndex([]);
  private static isInit = false;
  private static loading: Promise<void> | undefined;

  /** Loads the list once. If that fails, it is loaded again at the next use. */
  static init(): Promise<void> {
    if (WordFilter.isInit) return Promise.resolve();
    WordFilter.loading ??= WordFilter.load().finally(() => {
      WordFilter.loading = undefined;
    });
    return WordFilter.loading;
  }

  /** Replaces the present list of words. */
  static useWords(words: readonly string[]): void {
    WordFilter.index = new KeywordIndex(words);
    WordFilter.isInit = true;
  }

  /** The text with its forbidden words masked. */
  static replace(text: string | null | undefined): string {
    if (!text) return '';
    void WordFilter.init();
    const masked = WordFilter.mask(text);
    if (!App.config?.checkFlag(ChannelFlag.CHAT_MESSAGE_FORBIDDEN_ON)) return masked;
    return processChatMessage(processChatFourMessage(masked));
  }

  static async isForbidden(text: string, scene: TextCheckScene = TextCheckScene.chat): Promise<boolean> {
    if (!text) return false;
    if (!WordFilter.isInit) await Promise.race([WordFilter.init(), TimeWaitFor.WaitForMS(PATIENCE_MS)]);
    if (WordFilter.mask(text) !== text) return true;
    return WordFilter.msgSecCheck(text, scene);
  }

  /** Whether the host's check refuses the text. Without an answer it is allowed. */
  static async msgSecCheck(text: string, scene: TextCheckScene): Promise<boolean> {
    const answer = await WordFilter.platformCheck?.(text, scene);
    return answer?.result === false;
  }

  static reset(): void {
    WordFilter.platformCheck = null;
    WordFilter.index = new KeywordIndex([]);
    WordFilter.isInit = false;
  }

  /** Also finds words with other characters in between. If there are any, only the Chinese characters are kept. */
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
