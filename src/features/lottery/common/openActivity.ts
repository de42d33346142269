import { ActivityModule } from '#features/activity/ActivityModule';
import type { BaseActivityParser } from '#features/activity/BaseActivityParser';

/** The open activity behind a UI id; of several, the one that came last. */
export function openActivity<Parser extends BaseActivityParser>(
  uiId: string,
  cls: new () => Parser,
): Parser | undefined {
  const held = ActivityModule.ins.getActivitiesByClientType(uiId);
  return held.filter((parser): parser is Parser => parser instanceof cls && parser.isOpen()).at(-1);
}
