import { ErrorHook } from '#framework/core/ErrorHook';
import type { Component } from './Component';

/**
 * The components that want to be called every frame, in the order in which they were enabled. One that is
 * enabled during a frame begins with the next, so `start` always comes before its first update.
 */
export class UpdateList {
  private static readonly running = new Set<Component>();
  private static readonly entering = new Set<Component>();

  static add(component: Component): void {
    if (component.start || component.update || component.lateUpdate) UpdateList.entering.add(component);
  }

  static remove(component: Component): void {
    UpdateList.entering.delete(component);
    UpdateList.running.delete(component);
  }

  static update(dt: number): void {
    for (const component of UpdateList.entering) {
      UpdateList.entering.delete(component);
      if (component.update || component.lateUpdate) UpdateList.running.add(component);
      component.startOnce();
    }
    for (const component of UpdateList.running) {
      if (!component.update) continue;
      try {
        component.update(dt);
      } catch (error) {
        reportComponentError(error, component);
      }
    }
  }

  static lateUpdate(dt: number): void {
    for (const component of UpdateList.running) {
      if (!component.lateUpdate) continue;
      try {
        component.lateUpdate(dt);
      } catch (error) {
        reportComponentError(error, component);
      }
    }
  }

  static get size(): number {
    return UpdateList.running.size + UpdateList.entering.size;
  }

  static reset(): void {
    UpdateList.running.clear();
    UpdateList.entering.clear();
  }
}

/** Hands over what a hook of a component threw, with the names of both. */
export function reportComponentError(error: unknown, component: Component): void {
  ErrorHook.report(error, `${component.constructor.name} on ${component.node?.name}`);
}
