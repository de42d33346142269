import type { BaseModule } from './modules/BaseModule';
import { type ModulePart, missingModule } from './modules/ModulePart';
import type { Modules } from './modules/Modules';
import { defineSingleton } from './modules/singletons';

// biome-ignore lint/suspicious/noExplicitAny: any class without constructor arguments
type PlainClass = new () => any;
type ModuleClass = (new () => BaseModule) & { readonly ins: BaseModule };

/** Called without `this`, so a handler reaches its state through singletons. */
// biome-ignore lint/suspicious/noExplicitAny: handlers read the data of their own push
export type PushHandler = (data: any) => void;

/** The models in the order in which they were loaded. `ModuleMgr` sorts them by priority. */
export const moduleList: ModuleClass[] = [];
export const moduleByName = new Map<string, ModuleClass>();
/** Push handlers by module id and command. */
export const pushTable = new Map<number, Map<number, PushHandler>>();
export const channelClasses = new Map<string, { readonly ins: object }>();

const globals = globalThis as unknown as Record<string, unknown>;
globals['__$_nx_modules__'] = moduleList;
globals['__nx_pushDic__'] = pushTable;

/**
 * Gives the class one instance for the whole run, created when `ins` is first read. The class declares `declare static
 * readonly ins: ItsName;`. A subclass needs its own decorator.
 */
export function SingletonM(cls: PlainClass): void {
  defineSingleton(cls, () => new cls());
}

/** Like `SingletonM`, but creates an instance of the class that is in the static `CLS` at that time. */
export function SingletonCLS(cls: { CLS?: PlainClass | undefined }): void {
  defineSingleton(cls, () => {
    if (!cls.CLS)
      throw new Error(`${(cls as PlainClass).name}.ins was read before its CLS was set: a contribution sets it`);
    return new cls.CLS();
  });
}

/** Registers a feature's model under the name by which other layers find it. `Modules` has to list the name. */
export function MVCRegister<Name extends keyof Modules>(name: Name) {
  return (cls: new () => Modules[Name]): void => {
    if (moduleByName.has(name)) throw new Error(`MVCRegister: two models are called ${name}`);
    SingletonM(cls);
    const model = cls as unknown as ModuleClass;
    moduleByName.set(name, model);
    moduleList.push(model);
  };
}

/** Adds the class to the global object, for code that finds it by name. */
export function RegGlobalM(name: string) {
  return (cls: object): void => {
    globals[name] = cls;
  };
}

/** Registers a channel's adapter under the name in the channel's configuration. */
export function RegChannel(name: string) {
  return (cls: PlainClass): void => {
    SingletonM(cls);
    channelClasses.set(name, cls as unknown as { readonly ins: object });
  };
}

/** Makes a method of a command class the handler of a push. The module id is the static one of its facade. */
export function PushNetCmd(command: number) {
  return <H extends PushHandler>(target: ModulePart, _name: string, descriptor: TypedPropertyDescriptor<H>): void => {
    const { moduleId, name } = target.constructor as typeof ModulePart;
    if (!moduleId) throw new Error(missingModule(name));
    let handlers = pushTable.get(moduleId);
    if (!handlers) {
      handlers = new Map();
      pushTable.set(moduleId, handlers);
    }
    handlers.set(command, descriptor.value as H);
  };
}
