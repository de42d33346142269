import { HostStorage } from '#engine/host/HostStorage';
import { Logger } from '../Logger';

/** Encrypts what is stored. At present nothing sets one. */
export interface StorageSecurity {
  encryptKey(key: string): string;
  encrypt(text: string): string;
  decrypt(text: string): string;
}

const NO_KEY = '存储的key不能为空';

/**
 * Values that the client stores on the device. When the player is known, entries belong to that player. With
 * `isPerPlayer` false, an entry belongs to the device.
 */
export class StorageMgr {
  encrypted = false;
  private id: string | null = null;
  private iss: StorageSecurity | null = null;

  setUser(id: string | number | null): void {
    this.id = id === null ? null : String(id);
  }

  init(security: StorageSecurity): void {
    this.iss = security;
  }

  /** Null removes the entry. */
  set(key: string | null, value: unknown, isPerPlayer = true): void {
    if (key === null || key === undefined) {
      Logger.error(NO_KEY);
      return;
    }
    const storedKey = this.storedKey(key, isPerPlayer);
    if (value === null || value === undefined) {
      Logger.warn('存储的值为空，则直接移除该存储');
      HostStorage.remove(storedKey);
      return;
    }
    const text = this.textOf(value);
    if (text !== null) HostStorage.set(storedKey, this.cipher ? this.cipher.encrypt(text) : text);
  }

  get(key: string | null, byDefault?: string, isPerPlayer?: boolean): string | null;
  get<T>(key: string | null, byDefault: T, isPerPlayer?: boolean): string | T | null;
  get(key: string | null, byDefault: unknown = '', isPerPlayer = true): unknown {
    if (key === null || key === undefined) {
      Logger.error(NO_KEY);
      return null;
    }
    const text = HostStorage.get(this.storedKey(key, isPerPlayer));
    if (text === null) return byDefault;
    return text && this.cipher ? this.cipher.decrypt(text) : text;
  }

  /** Returns the default for a text that is no number, or that gives 0 without being "0". */
  getNumber(key: string | null, byDefault = 0, isPerPlayer = true): number {
    const text = this.get(key, null, isPerPlayer);
    return text === '0' ? 0 : Number(text) || byDefault;
  }

  getBoolean(key: string | null, isPerPlayer = true): boolean {
    return this.get(key, '', isPerPlayer)?.toLowerCase() === 'true';
  }

  /** A damaged record is read as the default, as some are read at every start and must not keep the player out. */
  getJson<T>(key: string | null, byDefault: T, isPerPlayer?: boolean): T;
  getJson<T>(key: string | null): T | undefined;
  getJson<T>(key: string | null, byDefault?: T, isPerPlayer = true): T | undefined {
    const text = this.get(key, '', isPerPlayer);
    if (!text) return byDefault;
    try {
      return (JSON.parse(text) as T) || byDefault;
    } catch (error) {
      Logger.error(`Storage: the record "${key}" is damaged and is ignored`, error);
      return byDefault;
    }
  }

  remove(key: string | null, isPerPlayer = true): void {
    if (key === null || key === undefined) Logger.error(NO_KEY);
    else HostStorage.remove(this.storedKey(key, isPerPlayer));
  }

  /** Deletes everything that is stored on the device, including other players' entries. */
  clear(): void {
    HostStorage.clear();
  }

  getKey(key: string): string {
    return this.id ? `${this.id}_${key}` : key;
  }

  private get cipher(): StorageSecurity | null {
    return this.encrypted ? this.iss : null;
  }

  private storedKey(key: string, isPerPlayer: boolean): string {
    const full = isPerPlayer ? this.getKey(key) : key;
    return this.cipher ? this.cipher.encryptKey(full) : full;
  }

  private textOf(value: unknown): string | null {
    if (typeof value === 'function') {
      Logger.error('储存的值不能为方法');
      return null;
    }
    if (typeof value !== 'object') return String(value);
    try {
      return JSON.stringify(value);
    } catch {
      Logger.error('解析失败，str = ', value);
      return null;
    }
  }
}
