import { hostConsole } from '#framework/core/hostConsole';

/** What the device offers for keeping texts between runs. */
export interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
}

/** The device's key-value store. A full or forbidden store costs one log line, never an exception. */
export class HostStorage {
  /** Replaced by hosts without a store of the browser's kind, and by tests. */
  static store: TextStore = HostStorage.findStore();

  static get(key: string): string | null {
    return HostStorage.attempt('read', key, () => HostStorage.store.getItem(key)) ?? null;
  }

  static set(key: string, value: string): void {
    HostStorage.attempt('write', key, () => HostStorage.store.setItem(key, value));
  }

  static remove(key: string): void {
    HostStorage.attempt('remove', key, () => HostStorage.store.removeItem(key));
  }

  static clear(): void {
    HostStorage.attempt('clear', 'everything', () => HostStorage.store.clear());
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
