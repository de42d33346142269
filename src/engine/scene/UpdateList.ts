import { ErrorHook } from '#framework/core/ErrorHook';
import type { Component } from './Component';

/**
 * The components that are updated every frame, in the order in which they were enabled. One that is enabled during a
 * frame is updated at its end, so that nothing appears without its content.
 */
export class UpdateList {
  private static readonly running = new Set<Component>();

  static add(component: Component): void {
    if (component.start || component.update || component.lateUpdate) UpdateList.running.add(component);
  }

  static remove(component: Component): void {
    UpdateList.running.delete(component);
  }

  static update(dt: number): void {
    for (const component of UpdateList.running) {
      component.startOnce();
      if (!component.update && !component.lateUpdate) UpdateList.running.delete(component);
      if (!component.update || !component.enabledInHierarchy) continue;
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
    return UpdateList.running.size;
  }

  static reset(): void {
    UpdateList.running.clear();
  }
}

/** Reports an error in a hook, with the names of component and node. */
export function reportComponentError(error: unknown, component: Component): void {
  ErrorHook.report(error, `${component.constructor.name} on ${component.node?.name}`);
}
