import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import { CorpsMathJoinBuffConfigLO } from '#tables/guildWar/CorpsMathJoinBuffConfigLO';
import { CorpsMatchFortressVo } from './CorpsMatchFortressVo';
import type { CorpsMatchSideInfo, WarMark } from './records';

/** One of the two guilds of a round: its fortresses, and what its members have done. */
export class WarSide {
  private info: CorpsMatchSideInfo | undefined;
  private fortressById = new Map<number, CorpsMatchFortressVo>();

  /** Whether the server has told about this side. */
  get isKnown(): boolean {
    return !!this.info;
  }

  set(info: CorpsMatchSideInfo): void {
    this.info = info;
    const before = this.fortressById;
    const records = Object.values(info.corpsMathFortressInfoVoMap ?? {});
    this.fortressById = new Map(
      records.map((record) => {
        const fortress = new CorpsMatchFortressVo(record);
        fortress.attackedUntil = before.get(record.fortressId)?.attackedUntil ?? 0;
        return [record.fortressId, fortress];
      }),
    );
  }

  forget(): void {
    this.info = undefined;
    this.fortressById.clear();
  }

  get fortresses(): CorpsMatchFortressVo[] {
    return [...this.fortressById.values()];
  }

  find(fortressId: number): CorpsMatchFortressVo | undefined {
    return this.fortressById.get(fortressId);
  }

  /** "3/7": those that stand, of all. */
  get strength(): string {
    return `${this.fortresses.filter(({ isBroken }) => !isBroken).length}/${CorpsMatchFortressConfigLO.getAll().length}`;
  }

  /** Ids of the enemy's fortresses that this side has marked. */
  get tabFortressList(): readonly number[] {
    return this.info?.tabFortressList ?? [];
  }

  mark({ fortressId, isTab }: WarMark): void {
    const { info } = this;
    if (!info) return;
    const others = this.tabFortressList.filter((id) => id !== fortressId);
    info.tabFortressList = isTab ? [...others, fortressId] : others;
  }

  /** The members who have attacked in this round. */
  get joinPlayers(): readonly Id[] {
    return this.info?.joinPlayers ?? [];
  }

  noteFighter(id: Id): void {
    if (this.info && !hasId(this.joinPlayers, id)) this.info.joinPlayers = withIds(this.joinPlayers, id);
  }

  /** What the number of fighters in the round before gives now. */
  get joinBuffLo() {
    const count = this.info?.lastJoinPlayerSize ?? 0;
    return CorpsMathJoinBuffConfigLO.getAll()
      .filter(({ id }) => id <= count)
      .at(-1);
  }
}
