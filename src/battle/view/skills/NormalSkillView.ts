import { type Entries, RoundSkillView } from './RoundSkillView';

/** Shows the attacks and martial arts of players, bosses and monsters. */
export class NormalSkillView extends RoundSkillView {
  protected override onSing(): Promise<void> | void {
    const { caster } = this;
    const { weaponType, action } = this.skillConfig;
    if (weaponType !== null) caster.switchWeapon(weaponType);
    if (action) caster.spine?.playAction(action);
    caster.spine?.updateSpeed();
    this.playSingEffect();
  }

  protected override async onPlay(entries: Entries): Promise<void> {
    const { data } = this.caster;
    this.playRelease();
    await this.wait(this.hitDelay);
    await this.wait(this.getTrackSkillHitTime() / data.speedRate);
    this.playHits(entries);
    await this.rest((this.castLength - this.elapsed) / data.speedRate);
    this.caster.spine?.setSpeedRate(1);
  }
}
