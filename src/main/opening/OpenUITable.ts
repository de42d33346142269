import { SingletonM } from '#framework/decorators';
import { FeatureEntries } from '../FeatureEntries';
import { type OpenableView, OpenUIData } from './OpenUIData';

export interface OpenRegistry {
  /** `check` is asked besides the setting's condition. The view reads the first of `params` with `openSelector`. */
  regOpenView(uiId: string, viewCls: OpenableView, check?: () => boolean, ...params: unknown[]): void;
}

/** Which view each UI id opens. */
@SingletonM
export class OpenUITable implements OpenRegistry {
  declare static readonly ins: OpenUITable;

  private readonly records = new Map<string, OpenUIData>();

  get uiIds(): string[] {
    return [...this.records.keys()];
  }

  get(uiId: string): OpenUIData | undefined {
    return this.records.get(uiId);
  }

  clear(): void {
    this.records.clear();
  }

  /** Fills the table from the features' entries. */
  openRegister(): void {
    const owners = new Map<string, string>();
    FeatureEntries.run('opens', {
      regOpenView: (uiId, ...rest) => {
        const { owner } = FeatureEntries.ins;
        if (owners.has(uiId)) throw new Error(`${uiId} is opened by ${owners.get(uiId)} and by ${owner}`);
        owners.set(uiId, owner);
        this.regOpenView(uiId, ...rest);
      },
    });
    FeatureEntries.runLoops(this);
  }

  regOpenView(uiId: string, viewCls: OpenableView, check?: () => boolean, ...params: unknown[]): void {
    this.records.set(uiId, new OpenUIData(uiId, viewCls, check, params));
  }
}
