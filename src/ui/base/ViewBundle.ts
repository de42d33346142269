import { Prefab } from '#engine/assets/Prefab';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { CodeBundle } from '#framework/loader/CodeBundle';
import { createView, isView } from '../layout/bind';

/** The bundle of all views. Its prefabs are made from their layouts. */
export class ViewBundle extends CodeBundle {
  static readonly ins = new ViewBundle('UIAB_Prefabs', 'pages/');

  protected override *names(): Iterable<string> {
    for (const [name, cls] of ClassRegistry.all()) if (isView(cls)) yield name;
  }

  protected override has(name: string): boolean {
    const cls = ClassRegistry.byName(name);
    return !!cls && isView(cls);
  }

  protected override make(name: string): Prefab {
    return new Prefab(name, () => createView(ClassRegistry.byName(name) as never, name).node);
  }
}
