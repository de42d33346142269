import { lateModel } from '#model/lateModel';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { RoleAnimName } from '../figure/RoleAnimName';

const BEHIND = 88;
/** Places the pet slightly in front of the hero and the companion. */
const BELOW = 24;
/** The pet runs while the hero plays one of these. */
const TRAVELS: readonly string[] = [RoleAnimName.RUN, RoleAnimName.QING_GONG, RoleAnimName.QING_GONG_AWAY];

/** The player's chosen pet, which runs behind the hero. It doesn't fight, but adds its strength to the hero's. */
export class WingFollowComp extends ActorComponent<BattleActorBase> {
  private readonly pet = new SpineAnimation().pos(-BEHIND, -BELOW);
  private askedUrl = '';
  private readonly isHeroPlaying = (name: string) => !!this.actor.spine?.isPlaying(name);

  /** The skeleton of the pet. Empty if the player has none. */
  static get petUrl(): string {
    const wing = lateModel('WingModule');
    return (wing?.isUnlock && wing.getCurUseWingSkinURL()) || '';
  }

  protected override onAdd(actor: BattleActorBase): void {
    this.pet.name = 'wingPet';
    actor.effectLayers?.addToUp(this.pet);
    this.refresh();
  }

  override refresh(): void {
    this.timer.frameLoop(1, this, this.follow);
  }

  private follow(): void {
    const { pet } = this;
    const url = WingFollowComp.petUrl;
    const gait = TRAVELS.some(this.isHeroPlaying) ? RoleAnimName.RUN : RoleAnimName.STAND;
    if (url !== this.askedUrl) {
      this.askedUrl = url;
      void pet.initByUrl(url);
    }
    if (url && gait !== pet.action) pet.playAni(gait, true);
  }
}
