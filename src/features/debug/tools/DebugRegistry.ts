export const DebugEntryKind = { BTN: 'BTN', INPUT: 'INPUT' } as const;

export interface DebugButton {
  readonly type: 'BTN';
  readonly btnName: string;
  readonly btnFunc: () => unknown;
}

export interface DebugInput {
  readonly type: 'INPUT';
  /** Also the key under which the device remembers the text. */
  readonly btnName: string;
  readonly inputPrompt: string;
  readonly btnFunc: (text: string) => unknown;
}

export type DebugEntry = DebugButton | DebugInput;

interface DebugTab {
  /** The key of its entries. */
  readonly type: string;
  readonly name: string;
}

/** The buttons and inputs of the debug window, by the tab on which they stand. */
export class DebugRegistry {
  static readonly types: DebugTab[] = [
    { type: DebugEntryKind.BTN, name: '命令' },
    { type: DebugEntryKind.INPUT, name: '输入' },
  ];
  static readonly btnDataArr = new Map<string, DebugEntry[]>();

  static regBtnData(tab: string, btnName: string, btnFunc: DebugButton['btnFunc']): void {
    DebugRegistry.add(tab || DebugEntryKind.BTN, { type: 'BTN', btnName, btnFunc });
  }

  static regInputData(tab: string, btnName: string, inputPrompt: string, btnFunc: DebugInput['btnFunc']): void {
    DebugRegistry.add(tab || DebugEntryKind.INPUT, { type: 'INPUT', btnName, inputPrompt, btnFunc });
  }

  static getTypeDataArr(): readonly DebugTab[] {
    return DebugRegistry.types;
  }

  static getDataByType(tab: string): DebugEntry[] {
    return [...(DebugRegistry.btnDataArr.get(tab) ?? [])];
  }

  private static add(tab: string, entry: DebugEntry): void {
    const entries = DebugRegistry.btnDataArr.get(tab) ?? [];
    DebugRegistry.btnDataArr.set(tab, entries);
    entries.push(entry);
  }
}
