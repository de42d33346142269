import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { EquipFacade } from './EquipFacade';
import { EquipModule } from './EquipModule';
import { EquipMsg } from './EquipMsg';
import { EquipRefineMgr } from './refine/EquipRefineMgr';

const WEAR_INTERVAL_MS = 200;

/** What the player does with gear. A request that is refused, or kept back by its lock, gives no result. */
@SingletonM
export class EquipNetCmd extends EquipFacade {
  declare static readonly ins: EquipNetCmd;

  private lastWearTime = Number.NEGATIVE_INFINITY;

  /** Whether a wear is unanswered. */
  get isWearing(): boolean {
    return this.wearLock.isLocked;
  }

  async decomposeCurEquip(ids: readonly Id[], mode = RewardWriteMode.NONE): Promise<readonly Id[] | undefined> {
    const rewards = await this.decompose(ids);
    if (mode !== RewardWriteMode.NONE) RewardModel.ins.writeIn(rewards, mode);
    return rewards && ids;
  }

  /** Gives what the piece has yielded. */
  decomposeCurEquipOne(id: Id): Promise<RewardRecord[] | undefined> {
    return this.decompose([id]);
  }

  async wearEquip(id: Id): Promise<Id | undefined> {
    // The timer's clock, as the server's time is set back now and then.
    const now = App.timer.currTimer;
    if (now - this.lastWearTime < WEAR_INTERVAL_MS) return undefined;
    if (!this.isWearing) this.lastWearTime = now;
    return (await this.netWearEquip.ask(id)) && id;
  }

  refineLevel(oneKey: boolean): void {
    this.netRefineLevel(oneKey, (result) => EquipRefineMgr.ins.reqRefineLevelStage(result, true));
  }

  refineStage(): void {
    this.netRefineStage((result) => EquipRefineMgr.ins.reqRefineLevelStage(result, false));
  }

  /** The reply names no level: it is the one asked for. */
  traUpLevel(level: number): void {
    this.netTrammelsUpLevel(() => EquipRefineMgr.ins.updateTraUpLevel(level));
  }

  private async decompose(ids: readonly Id[]): Promise<RewardRecord[] | undefined> {
    const { decomposingIds } = EquipModule.ins;
    decomposingIds.push(...ids);
    const answer = await this.netDecomposeCurEquip.ask(ids);
    for (const id of ids) decomposingIds.splice(decomposingIds.indexOf(id), 1);
    if (!answer) return undefined;
    EquipModule.ins.decomposeCurEquip(ids);
    EquipModule.ins.updateModel(EquipMsg.EQUIP_DROP_DECOMPOSE_FINISH, ids);
    return answer.content ?? [];
  }
}
