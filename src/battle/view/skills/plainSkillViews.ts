import { RoleAnimName } from '../figure/RoleAnimName';
import { type Entries, RoundSkillView } from './RoundSkillView';

/** A hidden weapon. It flies independently of what its owner is doing. */
export class DartsSkillView extends RoundSkillView {
  protected override async onPlay(entries: Entries): Promise<void> {
    const { singTime, afterTime } = this.skillConfig;
    this.castTime = this.timer.currTimer;
    this.playSingEffect();
    await this.wait(singTime);
    this.playRelease();
    await this.wait(this.hitDelay);
    this.playHits(entries);
    await this.wait(afterTime - this.elapsed);
  }
}

/** An inner method, which a unit uses to defend itself. */
export class NeiGongSkillView extends RoundSkillView {
  protected override async onSing(): Promise<void> {
    this.playOwnAction();
    this.playSingEffect();
    await this.wait(this.skillConfig.singTime);
    this.caster.setDefendSkill(this.getSkillLO());
    this.playRelease();
    await this.wait(this.hitDelay);
    await this.rest(this.castLength - this.hitDelay);
    this.caster.spine?.setSpeedRate(1);
  }

  protected override onPlay(entries: Entries): void {
    this.playHits(entries);
  }
}

/** A skill cast by a passive. It has effects, but the caster doesn't move. */
export class PassiveSkillView extends RoundSkillView {
  protected override onSing(): void {
    this.playSingEffect();
  }

  protected override async onPlay(entries: Entries): Promise<void> {
    this.playRelease();
    await this.wait(this.hitDelay);
    await this.wait(this.getTrackSkillHitTime());
    this.playHits(entries);
    await this.rest(this.skillConfig.afterTime - this.elapsed);
  }
}

/** A pet's skill. The pet doesn't move for it. */
export class PetSkillView extends RoundSkillView {
  protected override onSing(): Promise<void> | undefined {
    const { spine } = this.caster;
    spine?.playAnimOnEndRunStand(RoleAnimName.BUFF);
    this.playSingEffect();
    return this.wait(spine?.getAnimTime(RoleAnimName.BUFF) ?? 0);
  }

  override async play(entries: Entries): Promise<void> {
    this.playHits(entries);
  }
}

/** A leap to dodge. It stays the unit's present skill until the next one. */
export class QingGongSkillView extends RoundSkillView {
  override async sing(): Promise<void> {
    const { caster, room } = this;
    if (room.isEnd) return;
    this.begin([]);
    if (caster.spine?.hasAnim(this.skillConfig.action)) this.playOwnAction();
    caster.facing?.faceToTarget(room.unitMgr.getPlayer(!caster.isAttacker));
    this.playSingEffect();
    await this.wait(this.skillConfig.singTime);
    this.playRelease();
  }

  override async play(): Promise<void> {}
}

/** A skill that isn't shown. */
export class EmptySkillView extends RoundSkillView {
  override async sing(): Promise<void> {}

  override async play(): Promise<void> {}
}
