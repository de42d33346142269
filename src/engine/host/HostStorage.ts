import { hostConsole } from '#framework/core/hostConsole';

/** The device's store for texts. */
export interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
}

/**
 * Stores texts on the device. If the store is full or forbidden, the value is kept for this run, with a line in the
 * log.
 */
export class HostStorage {
  /** Replaced by tests, and by hosts without a browser's store. */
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

  /** Starts with an empty store that isn't saved. */
  static reset(): void {
    HostStorage.store = HostStorage.memoryStore();
    HostStorage.refused.clear();
  }

  /** A store in memory, which isn't saved. */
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
      // Reading this property throws if the page may store nothing.
      if (typeof document !== 'undefined' && localStorage) return localStorage;
    } catch {
      // The memory store is used instead.
    }
    return HostStorage.memoryStore();
  }
}
