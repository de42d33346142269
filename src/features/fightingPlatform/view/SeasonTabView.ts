import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { ContentSwitch } from '#ui/frames/ContentSwitch';
import type { TabView } from '#ui/frames/TabContent';
import { bind } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';

const SeasonTabViewH = bind(CBaseView, { contentBox: box({ grow: true, fill: true }) });

/** A tab that shows something else as the season goes on. */
export abstract class SeasonTabView extends SeasonTabViewH {
  private readonly content = new ContentSwitch(UiId.FIGHTING_PLATFORM);

  protected abstract viewNow(): new () => TabView;

  override regView(): void {
    this.regViewFun(FightingPlatformModule.ins, [FightingPlatformMsg.STEP, FightingPlatformMsg.INFO], () => {
      if (this.visible) this.onUpdate();
    });
  }

  onUpdate(): void {
    this.content.show(this.contentBox, this.viewNow());
  }

  onHideView(): void {
    this.content.hide();
  }
}
