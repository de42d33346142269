import { ErrorHook } from '#framework/core/ErrorHook';
import type { Component } from '../scene/Component';
import { reportComponentError } from '../scene/UpdateList';

/** A component that places nodes in the frame's layout pass. */
export interface Placing extends Component {
  placeNow(): void;
}

/** A round can cause another one, as a box that has grown moves its neighbours. More rounds than this are a loop. */
const MAX_ROUNDS = 16;

/** Collects the widgets and layouts that need an update, and runs them once per frame, parents first. */
export class LayoutPass {
  private static waiting = new Set<Placing>();
  private static afterwards: (() => void)[] = [];
  /** Called when the size of the window has changed. */
  static readonly followsWindow = new Set<{ windowResized(): void }>();

  static add(component: Placing): void {
    LayoutPass.waiting.add(component);
  }

  static remove(component: Placing): void {
    LayoutPass.waiting.delete(component);
  }

  /** Calls `run` once when the elements of this frame are placed. */
  static whenPlaced(run: () => void): void {
    LayoutPass.afterwards.push(run);
  }

  static run(): void {
    LayoutPass.placeAll();
    const { afterwards } = LayoutPass;
    if (afterwards.length === 0) return;
    LayoutPass.afterwards = [];
    for (const run of afterwards) run();
    // The callbacks may have changed the layout again.
    LayoutPass.placeAll();
  }

  private static placeAll(): void {
    for (let round = 0; LayoutPass.waiting.size > 0; round++) {
      if (round === MAX_ROUNDS) {
        const names = [...LayoutPass.waiting].map((each) => each.node.name).join(', ');
        LayoutPass.waiting.clear();
        ErrorHook.report(new Error(`These nodes change each other's place without end: ${names}`), 'layout pass');
        return;
      }
      const components = [...LayoutPass.waiting];
      LayoutPass.waiting.clear();
      if (components.length > 1) {
        const depths = new Map(components.map((each) => [each, depthOf(each)]));
        components.sort((a, b) => (depths.get(a) as number) - (depths.get(b) as number));
      }
      for (const component of components) {
        if (!component.enabledInHierarchy) continue;
        // Removed now, as placing it takes the latest changes of its parent into account.
        LayoutPass.waiting.delete(component);
        try {
          component.placeNow();
        } catch (error) {
          reportComponentError(error, component);
        }
      }
    }
  }

  static windowResized(): void {
    for (const each of LayoutPass.followsWindow) each.windowResized();
  }

  static reset(): void {
    LayoutPass.waiting.clear();
    LayoutPass.afterwards = [];
  }
}

function depthOf(component: Component): number {
  let depth = 0;
  for (let node = component.node.parent; node; node = node.parent) depth++;
  return depth;
}
