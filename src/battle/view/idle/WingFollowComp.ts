import { lateModel } from '#model/lateModel';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { RoleAnimName } from '../figure/RoleAnimName';

const BEHIND = 88;
/** A little nearer to the viewer than the hero and the companion. */
const BELOW = 24;
/** While the hero does one of these, the pet runs. */
const TRAVELS: readonly string[] = [RoleAnimName.RUN, RoleAnimName.QING_GONG, RoleAnimName.QING_GONG_AWAY];

/** The pet that the player has chosen trots at the hero's heels. It does not fight: its strength is the hero's. */
export class WingFollowComp extends ActorComponent<BattleActorBase> {
  private readonly pet = new SpineAnimation().pos(-BEHIND, -BELOW);
  private askedUrl = '';
  private readonly isHeroPlaying = (name: string) => !!this.actor.spine?.isPlaying(name);

  /** The skeleton of the pet; nothing while the player has none. */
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
