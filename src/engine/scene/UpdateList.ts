import { ErrorHook } from '#framework/core/ErrorHook';

/** What the frame loop calls on a component while it is enabled, when the component has it. */
export interface Updating {
  start?(): void;
  /** `dt` in seconds. */
  update?(dt: number): void;
  lateUpdate?(dt: number): void;
}

/** The enabled components that want to be called every frame, in the order in which they were enabled. */
export class UpdateList {
  private static updating = new Set<Updating>();
  private static starting = new Set<Updating>();

  static add(component: Updating, isFirstTime: boolean): void {
    if (isFirstTime && component.start) UpdateList.starting.add(component);
    if (component.update || component.lateUpdate) UpdateList.updating.add(component);
  }

  static remove(component: Updating): void {
    UpdateList.updating.delete(component);
  }

  static update(dt: number): void {
    UpdateList.runStarts();
    for (const component of UpdateList.updating) {
      if (!component.update) continue;
      try {
        component.update(dt);
      } catch (error) {
        ErrorHook.report(error, 'component update');
      }
    }
  }

  static lateUpdate(dt: number): void {
    for (const component of UpdateList.updating) {
      if (!component.lateUpdate) continue;
      try {
        component.lateUpdate(dt);
      } catch (error) {
        ErrorHook.report(error, 'component late update');
      }
    }
  }

  static get size(): number {
    return UpdateList.updating.size;
  }

  static reset(): void {
    UpdateList.updating.clear();
    UpdateList.starting.clear();
  }

  private static runStarts(): void {
    if (UpdateList.starting.size === 0) return;
    const starting = UpdateList.starting;
    UpdateList.starting = new Set();
    for (const component of starting) {
      // Disabled again before its first frame: it starts when it is enabled next.
      if ((component as { enabledInHierarchy?: boolean }).enabledInHierarchy === false) {
        UpdateList.starting.add(component);
        continue;
      }
      try {
        component.start?.();
      } catch (error) {
        ErrorHook.report(error, 'component start');
      }
    }
  }
}
