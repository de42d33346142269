import { ErrorHook } from '../core/ErrorHook';
import { moduleByName, moduleList, SingletonM } from '../decorators';
import type { BaseModule } from './BaseModule';
import type { Modules } from './Modules';

type ModuleClass = (typeof moduleList)[number];

/** Passes the login data and the daily resets to all feature models, by priority. */
@SingletonM
export class ModuleMgr {
  declare static readonly ins: ModuleMgr;

  /** False until all models have their login data. */
  isInit = false;
  /** True while the models read login data, at the start or after a reconnection. Changes are no news then. */
  isEntering = false;
  /** How often login data has come: once at the start, and once after every reconnection. */
  loginCount = 0;
  /** Changes with new login data and at midnight, when most models reset their daily counts. Some do so at five. */
  resetCount = 0;
  private readonly _moduleMap = new Map<number, ModuleClass>();

  /** A feature's model, for code below it. Undefined while the feature isn't loaded. */
  static find<Name extends keyof Modules>(name: Name): Modules[Name] | undefined {
    return moduleByName.get(name)?.ins as Modules[Name] | undefined;
  }

  /** Creates the models. Those with equal priorities stay in the order of loading. */
  init(): void {
    moduleList.sort((a, b) => b.ins.initPriority - a.ins.initPriority);
  }

  /** `loginData` has module ids as keys. Features that the player hasn't begun may be null. */
  initGame(loginData: Readonly<Record<number, unknown>>): void {
    this.loginCount++;
    this.resetCount++;
    this.isEntering = true;
    this.forEach('onInit', (model, cls) => {
      // Registered first, so that a model is found by its id even if it fails to read its data.
      this._moduleMap.set(model.moduleId, cls);
      model.onInit(loginData[model.moduleId] ?? undefined);
      model.moduleInit = true;
    });
    this.isInit = true;
  }

  enterGame(): void {
    this.forEach('onEnterGame', (model) => model.onEnterGame());
    this.isEntering = false;
  }

  onZeroHour(): void {
    this.resetCount++;
    this.forEach('onZeroHour', (model) => model.onZeroHour());
  }

  onInfoReset(time: number): void {
    this.forEach('onInfoReset', (model) => model.onInfoReset(time));
  }

  getModules(): ReadonlyMap<number, ModuleClass> {
    return this._moduleMap;
  }

  getModule(id: number): BaseModule | undefined {
    return this._moduleMap.get(id)?.ins;
  }

  private forEach(step: string, visit: (model: BaseModule, cls: ModuleClass) => void): void {
    for (const cls of moduleList) {
      try {
        visit(cls.ins, cls);
      } catch (error) {
        ErrorHook.report(error, `${cls.name}.${step}`);
      }
    }
  }
}
