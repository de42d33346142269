import { EffectType, SkillEditorEffectCfg } from '../../../sim/data/SkillEditorConfig';
import { SHORTEST_WAIT_MS } from '../../skills/skillTiming';
import { EffectPlayer } from '../EffectPlayer';

/** Darkens the scene around the caster and the targets. */
export class SpaceEffectPlayer extends EffectPlayer {
  private isDark = false;

  /** The effects for a darkening that is started by the code itself. */
  static SpaceEffectConfig(ms: number): SkillEditorEffectCfg[] {
    const space = { darkTime: ms, frozenTime: ms };
    return [Object.assign(new SkillEditorEffectCfg(), { type: EffectType.SPACE, space })];
  }

  play(): void {
    const { darkTime = 0, frozenTime = 0 } = this.cfg.space ?? {};
    if (darkTime > SHORTEST_WAIT_MS) {
      this.isDark = true;
      this.room.spaceLayer.run(this.data.caster, this.targets);
      this.addTimer(darkTime, this.lighten);
    }
    this.addTimer(Math.max(frozenTime, darkTime), this.playOver);
  }

  protected override onDispose(): void {
    super.onDispose();
    this.lighten();
  }

  private lighten(): void {
    if (!this.isDark) return;
    this.isDark = false;
    this.room.spaceLayer.end();
  }
}
