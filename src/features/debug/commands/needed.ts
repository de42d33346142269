import { App } from '#framework/App';
import { lateModel } from '#model/lateModel';

/** A feature's model or manager, as `lateModel` finds it. While the feature is missing, the tester is told so. */
export function needed<Used extends object>(name: Parameters<typeof lateModel<Used>>[0]): Used | undefined {
  const model = lateModel<Used>(name);
  if (!model) App.tips.toast(`还没有${name}，无法执行`);
  return model;
}
