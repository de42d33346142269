import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetNetCmd } from '../PetNetCmd';
import { PetModule } from './PetModule';

/** Asks for a companion by itself once the player has enough fragments of a kind that they don't own. */
export class PetComposer {
  /** The kind of each fragment item. */
  readonly fragmentPetMap: Record<number, number> = {};
  isCompositeing = false;
  private readonly compositePetIds = new Set<number>();
  /** A kind that was asked for once comes back only with a full scan. */
  private readonly requestedIds = new Set<number>();
  /** The bag reports its items while it takes login data, when the companions may still be the old ones. */
  private startedAtLogin = -1;
  private hasRetried = false;

  start(): void {
    App.timer.clearAll(this);
    this.startedAtLogin = ModuleMgr.ins.loginCount;
    this.hasRetried = false;
    this.checkPetCompose();
  }

  onItemChange(itemId: number): void {
    const kind = this.fragmentPetMap[itemId];
    if (kind === undefined || this.startedAtLogin !== ModuleMgr.ins.loginCount || this.requestedIds.has(kind)) return;
    this.compositePetIds.add(kind);
    this.checkCompositeFragment();
  }

  onReply(isDone: boolean): void {
    this.isCompositeing = this.hasRetried = false;
    if (isDone) this.checkCompositeFragment();
  }

  /** Asks once more. After a second time-out it waits for a reply or new login data. */
  onTimeout(): void {
    if (this.hasRetried) return;
    this.hasRetried = true;
    this.checkPetCompose();
  }

  private checkPetCompose(): void {
    for (const { id, baseRewards } of PetBaseConfigLO.getAll()) {
      if (baseRewards) this.fragmentPetMap[baseRewards.code] = id;
      this.compositePetIds.add(id);
    }
    this.isCompositeing = false;
    this.checkCompositeFragment();
  }

  private checkCompositeFragment(): void {
    if (this.isCompositeing) return;
    const kinds = [...this.compositePetIds].filter(
      (kind) => !PetModule.ins.hasPet(kind) && PetBaseConfigLO.get(kind)?.baseRewards?.isEnough(),
    );
    this.compositePetIds.clear();
    if (kinds.length === 0) return;
    this.isCompositeing = true;
    for (const kind of kinds) this.requestedIds.add(kind);
    PetNetCmd.ins.compositeFragment(kinds);
  }
}
