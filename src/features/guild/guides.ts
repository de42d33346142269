import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import type { GuidePanel } from '#main/guides/GuideStepVo';
import { CorpsModule } from './CorpsModule';
import { CorpsScene } from './hall/CorpsScene';
import { CorpsListWin } from './members/CorpsListWin';

/** To the button that applies to many guilds at once. */
export class CorpsOneKeyApplyGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return !CorpsModule.ins.hasCrops;
  }

  override addStepRun(): void {
    this.homeToFree();
    this.bar(UiId.CORPS, CorpsListWin);
    this.press(CorpsListWin, (window) => window.getApplyBtn());
  }
}

/** Through the guild's scene; for members. */
export class GuildGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return CorpsModule.ins.corpsVo;
  }

  /** Two steps, through the guild's scene to one of its buildings, until one of the panels is open. */
  protected building(uiId: string, ...panels: GuidePanel[]): void {
    this.bar(UiId.CORPS, [CorpsScene, ...panels]);
    this.press(CorpsScene, (scene) => scene.getFunction(uiId), panels);
  }
}
