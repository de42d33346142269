import type { BaseModule } from './modules/BaseModule';
import { type ModulePart, missingModule } from './modules/ModulePart';
import type { Modules } from './modules/Modules';
import { defineSingleton } from './modules/singletons';

// biome-ignore lint/suspicious/noExplicitAny: any class without constructor arguments
type PlainClass = new () => any;
type ModuleClass = (new () => BaseModule) & { readonly ins: BaseModule };

/** Called without a receiver: a handler reaches its state through singletons. */
// biome-ignore lint/suspicious/noExplicitAny: handlers read the data of their own push
export type PushHandler = (data: any) => void;

/** The models in the order in which their code was loaded; `ModuleMgr` sorts them by priority. */
export const moduleList: ModuleClass[] = [];
export const moduleByName = new Map<string, ModuleClass>();
/** Push handlers by module id and command. */
export const pushTable = new Map<number, Map<number, PushHandler>>();
export const channelClasses = new Map<string, { readonly ins: object }>();

const globals = globalThis as unknown as Record<string, unknown>;
globals['__$_nx_modules__'] = moduleList;
globals['__nx_pushDic__'] = pushTable;

/**
 * One instance for the whole run, made at the first read of `ins`. The class declares it as
 * `declare static readonly ins: ItsName;`. A subclass needs the decorator of its own.
 */
export function SingletonM(cls: PlainClass): void {
  defineSingleton(cls, () => new cls());
}

/** As `SingletonM`, but the instance is made of the class that stands in the static `CLS` at that moment. */
export function SingletonCLS(cls: { CLS?: PlainClass | undefined }): void {
  defineSingleton(cls, () => {
    if (!cls.CLS)
      throw new Error(`${(cls as PlainClass).name}.ins was read before its CLS was set: a contribution sets it`);
    return new cls.CLS();
  });
}

/** Enters a feature's model, under the name by which other layers find it. `Modules` must know the name. */
export function MVCRegister<Name extends keyof Modules>(name: Name) {
  return (cls: new () => Modules[Name]): void => {
    if (moduleByName.has(name)) throw new Error(`MVCRegister: two models are called ${name}`);
    SingletonM(cls);
    const model = cls as unknown as ModuleClass;
    moduleByName.set(name, model);
    moduleList.push(model);
  };
}

/** Puts the class on the global object, for code that finds it by name. */
export function RegGlobalM(name: string) {
  return (cls: object): void => {
    globals[name] = cls;
  };
}

/** Enters the adapter of a channel, under the name that the channel's configuration gives. */
export function RegChannel(name: string) {
  return (cls: PlainClass): void => {
    SingletonM(cls);
    channelClasses.set(name, cls as unknown as { readonly ins: object });
  };
}

/** Lets a method of a net command class answer a push. The module id is the static one of its facade. */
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
