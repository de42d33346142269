import { App } from '../App';
import { Listener } from '../core/Listener';
import type { NetCallback } from '../requests/NetSender';

/** What a feature's model and its requests share: they belong to one module of the server. */
export abstract class ModulePart extends Listener {
  /** Each class names its own: `static override readonly moduleId = EmailModuleIdx.MODULE;`. */
  static readonly moduleId: number = 0;

  constructor(readonly moduleId: number = new.target.moduleId) {
    super();
    if (!moduleId) throw new Error(missingModule(new.target.name));
  }

  send(moduleId: number, command: number, args?: object | null, callback?: NetCallback, isJson?: boolean): void {
    App.net.send(moduleId, command, args, callback, isJson);
  }
}

export function missingModule(name: string): string {
  return `${name} names no module of the server. Add: static override readonly moduleId = …ModuleIdx.MODULE;`;
}
