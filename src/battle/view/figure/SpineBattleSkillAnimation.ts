import { SpineAnimation } from '#ui/spine/SpineAnimation';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import type { SkillEditorUnitCfg } from '../../sim/data/SkillEditorConfig';

/** The skeleton of an effect. */
export class SpineBattleSkillAnimation extends SpineAnimation {
  constructor() {
    super();
    this.name = 'SpineBattleSkillAnimation';
  }

  /** An animation requested during the load skips the time that this took, so that it fits its hit. */
  override initByUrl(url: string): Promise<SpineComponent | undefined> {
    return this.spine.initByUrl(url, true);
  }

  setScaleByConfig(config: SkillEditorUnitCfg, factor = 1): void {
    const scale = config.scale * factor || 1;
    this.scaleXY(scale, scale);
  }

  compare(url: string): boolean {
    return this.spineUrl === url;
  }
}
