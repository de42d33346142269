// Offered to servers, data and hosts: nothing in the game calls it.

import { hostConsole } from './hostConsole';

/** True when every key that was added has been removed. Views use it to wait for several events. */
export class BoolValue {
  /** The highest index for a key. */
  static readonly max_long = 53;

  private readonly indexes = new Map<string, number>();
  private readonly pending = new Set<number>();
  private onChange: ((value: boolean) => void) | undefined;

  constructor(onChange?: (value: boolean) => void, keys: readonly string[] = []) {
    for (const key of keys) this.AddFalse(key);
    this.onChange = onChange;
  }

  get value(): boolean {
    return this.pending.size === 0;
  }

  SetOnChange(onChange: ((value: boolean) => void) | undefined): void {
    this.onChange = onChange;
  }

  /** -1 when there are too many keys. */
  GetIndex(key: string): number {
    const known = this.indexes.get(key);
    if (known !== undefined) return known;
    const index = this.indexes.size;
    if (index > BoolValue.max_long) {
      hostConsole.error(`BoolValue.GetIndex(${key}) 超出最大值`);
      return -1;
    }
    this.indexes.set(key, index);
    return index;
  }

  hasKey(key: string): boolean {
    return this.indexes.has(key);
  }

  AddFalse(key: string): boolean {
    if (!key) {
      hostConsole.error(`BoolValue.Add(${key}) key为空`);
      return false;
    }
    const index = this.GetIndex(key);
    if (index < 0) return false;
    this.pending.add(index);
    this.onChange?.(this.value);
    return true;
  }

  /** Calls `onChange` even if the key was removed before, as callers rely on that. */
  RemoveFalse(key: string): boolean {
    const index = this.indexes.get(key);
    if (index === undefined) return false;
    this.pending.delete(index);
    this.onChange?.(this.value);
    return true;
  }

  Release(): void {
    this.pending.clear();
  }
}
