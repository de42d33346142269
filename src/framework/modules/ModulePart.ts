import { App } from '../App';
import { Listener } from '../core/Listener';
import type { NetSender } from '../requests/NetSender';

/** Base of a feature's model and of its requests. Both belong to one module of the server. */
export abstract class ModulePart extends Listener {
  /** Each class sets its own: `static override readonly moduleId = EmailModuleIdx.MODULE;`. */
  static readonly moduleId: number = 0;

  constructor(readonly moduleId: number = new.target.moduleId) {
    super();
    if (!moduleId) throw new Error(missingModule(new.target.name));
  }

  send(...request: Parameters<NetSender['send']>): void {
    App.net.send(...request);
  }
}

export function missingModule(name: string): string {
  return `${name} names no module of the server. Add: static override readonly moduleId = …ModuleIdx.MODULE;`;
}
