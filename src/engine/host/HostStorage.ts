import { hostConsole } from '#framework/core/hostConsole';

/** What the device offers for keeping texts between runs. */
export interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
}

/**
 * The device's key-value store. What a full or forbidden store refuses costs a log line, never an exception,
 * and is remembered for this run.
 */
export class HostStorage {
  /** Replaced by hosts without a store of the browser's kind, and by tests. */
  static store: TextStore = HostStorage.findStore();
  private static refused = HostStorage.memoryStore();

  static get(key: string): string | null {
    const { refused, store } = HostStorage;
    return refused.getItem(key) ?? HostStorage.attempt('read', key, () => store.getItem(key)) ?? null;
  }

  static set(key: string, value: string): void {
    const { refused, store } = HostStorage;
    refused.setItem(key, value);
    HostStorage.attempt('write', key, () => {
      store.setItem(key, value);
      refused.removeItem(key);
    });
  }

  static remove(key: string): void {
    HostStorage.refused.removeItem(key);
    HostStorage.attempt('remove', key, () => HostStorage.store.removeItem(key));
  }

  static clear(): void {
    HostStorage.refused.clear();
    HostStorage.attempt('clear', 'everything', () => HostStorage.store.clear());
  }

  /** Begins with an empty store that lasts as long as the process. */
  static reset(): void {
    HostStorage.store = HostStorage.memoryStore();
    HostStorage.refused.clear();
  }

  /** A store that lasts as long as the process. */
  static memoryStore(): TextStore {
    const texts = new Map<string, string>();
    return {
      getItem: (key) => texts.get(key) ?? null,
      setItem: (key, value) => void texts.set(key, value),
      removeItem: (key) => void texts.delete(key),
      clear: () => texts.clear(),
    };
  }

  private static attempt<T>(action: string, key: string, run: () => T): T | undefined {
    try {
      return run();
    } catch (error) {
      hostConsole.error(`Storage: cannot ${action} "${key}"`, error);
      return undefined;
    }
  }

  private static findStore(): TextStore {
    try {
      // Merely touching it throws where the page may keep nothing.
      if (typeof document !== 'undefined' && localStorage) return localStorage;
    } catch {
      // Kept for this run only.
    }
    return HostStorage.memoryStore();
  }
}
