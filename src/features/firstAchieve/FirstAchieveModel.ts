import { RankingNetCmd } from '#features/ranking/RankingNetCmd';
import type { RankEntry } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import { type AchievementRow, AchieveRankHelper } from './AchieveRankHelper';

export enum DrawState {
  CLAIMED = 1,
  /** A player has reached it: everybody may claim its reward once. */
  CLAIMABLE = 2,
  UNREACHED = 3,
}

export interface Achiever {
  id: Id;
  name: string;
  icon: number;
  iconOutLine?: number;
}

export type Achievers = readonly { achievementId: number; playerBaseVo?: Achiever | null }[];

const DISPLAY_ORDER = [DrawState.CLAIMABLE, DrawState.UNREACHED, DrawState.CLAIMED];

/** The first players of the server to raise each card of one kind so far, and which rewards for that were claimed. */
export abstract class FirstAchieveModel {
  rankType = '';
  /** By card, then by achievement: the first achiever. */
  private readonly achALLMap = new Map<number, Map<number, Id>>();
  /** The achievements whose reward was claimed, by their ids as text. */
  private readonly drawMap = new Set<string>();
  private readonly topVos = new Map<string, RankEntry | undefined>();
  private readonly playerVos = new Map<string, Achiever>();

  /** Sends the claim; the owning feature shows the rewards and calls `drawAchReward`. */
  abstract claim(achievementId: number): void;
  protected abstract fetchAchievers(baseId: number): Promise<Achievers | undefined>;

  /** Called by the owning feature at every login, with what the login data say. */
  init(
    records: readonly { id: number; firstAchieveMap?: Record<number, Id> }[] | undefined,
    claimed: Record<string, readonly number[]> | undefined,
    rankType: string,
  ): this {
    this.rankType = rankType;
    for (const each of [this.achALLMap, this.drawMap, this.topVos, this.playerVos]) each.clear();
    for (const record of records ?? []) {
      for (const [id, playerId] of Object.entries(record?.firstAchieveMap ?? {})) {
        if (this.getTaskLoByAchId(Number(id)))
          this.updateTaskState({ baseId: record.id, achievementIds: [Number(id)], playerId });
      }
    }
    for (const id of Object.values(claimed ?? {}).flat()) this.drawAchReward(id);
    return this;
  }

  /** Reads the leader of every card. */
  async requestRankingTop(): Promise<void> {
    for (const { otherParam, topItems } of await RankingNetCmd.ins.getRankingTop(this.rankType)) {
      this.topVos.set(`${otherParam}`, topItems?.[0]);
    }
  }

  getTopVo(baseId: string): RankEntry | undefined {
    return this.topVos.get(baseId);
  }

  /** Reads who the first achievers of a card are. */
  async setPlayerVos(baseId: number): Promise<void> {
    for (const { achievementId, playerBaseVo: player } of (await this.fetchAchievers(baseId)) ?? []) {
      if (player && this.getTaskLoByAchId(achievementId)) this.playerVos.set(`${player.id}`, player);
    }
  }

  getTaskLosByBaseId(baseId: number): AchievementRow[] {
    const placeOf = ({ id }: AchievementRow) => DISPLAY_ORDER.indexOf(this.getDrawState(baseId, id));
    return [...AchieveRankHelper.getLosByBaseId(this.rankType, baseId)].sort((a, b) => placeOf(a) - placeOf(b));
  }

  getTaskLoByAchId(id: number): AchievementRow | undefined {
    return AchieveRankHelper.getAchievement(this.rankType, id);
  }

  getAchMap(baseId: number): ReadonlyMap<number, Id> | undefined {
    return this.achALLMap.get(baseId);
  }

  getFirstId(baseId: number, achievementId: number): Id | undefined {
    return this.getAchMap(baseId)?.get(achievementId);
  }

  /** Nothing before `setPlayerVos` has brought the record. */
  getFirstVo(baseId: number, achievementId: number): Achiever | undefined {
    return this.playerVos.get(`${this.getFirstId(baseId, achievementId)}`);
  }

  getDrawState(baseId: number, achievementId: number): DrawState {
    if (this.drawMap.has(`${achievementId}`)) return DrawState.CLAIMED;
    return this.getFirstId(baseId, achievementId) === undefined ? DrawState.UNREACHED : DrawState.CLAIMABLE;
  }

  hasReward(baseId: number): boolean {
    const rows = AchieveRankHelper.getLosByBaseId(this.rankType, baseId);
    return rows.some(({ id }) => this.getDrawState(baseId, id) === DrawState.CLAIMABLE);
  }

  updateTaskState(arrival: { baseId: number; achievementIds: readonly number[]; playerId: Id }): void {
    const firsts = this.achALLMap.get(arrival.baseId) ?? new Map<number, Id>();
    for (const id of arrival.achievementIds) firsts.set(id, arrival.playerId);
    this.achALLMap.set(arrival.baseId, firsts);
  }

  drawAchReward(achievementId: number): void {
    this.drawMap.add(`${achievementId}`);
  }
}
