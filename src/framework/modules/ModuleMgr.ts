import { ErrorHook } from '../core/ErrorHook';
import { moduleByName, moduleList, SingletonM } from '../decorators';
import type { BaseModule } from './BaseModule';
import type { Modules } from './Modules';

type ModuleClass = (typeof moduleList)[number];

/** Hands the login data and the daily resets to all feature models, those of higher priority first. */
@SingletonM
export class ModuleMgr {
  declare static readonly ins: ModuleMgr;

  /** False until the login data has been handed over. */
  isInit = false;
  /** The models take over login data, at the start or after a reconnection: nothing that changes now is news. */
  isEntering = false;
  /** How often login data has come: once at the start, and after every reconnection. */
  loginCount = 0;
  /** Changes with login data and at midnight: what models count of the day begins anew. For a few it does so at five. */
  resetCount = 0;
  private readonly _moduleMap = new Map<number, ModuleClass>();

  /** A feature's model, for code below it; nothing when the feature is not there. */
  static find<Name extends keyof Modules>(name: Name): Modules[Name] | undefined {
    return moduleByName.get(name)?.ins as Modules[Name] | undefined;
  }

  /** Creates the models. Equal priorities keep the order in which the code was loaded. */
  init(): void {
    moduleList.sort((a, b) => b.ins.initPriority - a.ins.initPriority);
  }

  /** `loginData` is keyed by module id; what a player has not begun may stand there as null. */
  initGame(loginData: Readonly<Record<number, unknown>>): void {
    this.loginCount++;
    this.resetCount++;
    this.isEntering = true;
    this.forEach('onInit', (model, cls) => {
      // Entered first: a model that fails to read its data is still found by its id.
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

  onInfoReset(): void {
    this.forEach('onInfoReset', (model) => model.onInfoReset());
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
