import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsMatchBuffConfigLO } from '#tables/guildWar/CorpsMatchBuffConfigLO';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import type { CorpsMatchDefenderRecord, FortressRecord, WarPlaceChange } from './records';
import { bonusesOf, type WarBonus } from './warTexts';

/** How long the map shows an attack. */
const ATTACK_MS = 5000;

/** A fortress of one side, with those who stand in it. */
export class CorpsMatchFortressVo {
  /** The time until which it counts as under attack. */
  attackedUntil = 0;

  constructor(public record: FortressRecord) {}

  get fortressId(): number {
    return this.record.fortressId;
  }

  get fortressLo() {
    return CorpsMatchFortressConfigLO.get(this.fortressId);
  }

  get name(): string {
    return this.fortressLo?.name ?? '';
  }

  get isBroken(): boolean {
    return !!this.record.isBroken;
  }

  get players(): readonly CorpsMatchDefenderRecord[] {
    return this.record.players ?? [];
  }

  /** The defenders who can still be attacked, hired guards, too. */
  get playerVos(): CorpsMatchDefenderRecord[] {
    return this.players.filter(({ broken }) => !broken);
  }

  /** The members in the fortress. */
  get defPlayers(): CorpsMatchDefenderRecord[] {
    return this.players.filter(isMember);
  }

  get defPlayerTotalNum(): number {
    return this.fortressLo?.enterNum ?? 0;
  }

  get canDeployPlayerNum(): number {
    return this.defPlayerTotalNum - this.defPlayers.length;
  }

  /** Whether the player has a place here. */
  get isOwnPost(): boolean {
    return this.defPlayers.some(({ defPlayerId }) => isSameId(defPlayerId, PlayerModule.ins.id));
  }

  get bonuses(): WarBonus[] {
    return bonusesOf(CorpsMatchBuffConfigLO.get(this.record.buffId ?? 0));
  }

  /** A defender was attacked. What has fallen stays fallen, in whatever order the news arrive. */
  updatePushChallengeRecord(defenderId: Id, isDefeated: boolean, isBroken: boolean): void {
    const place = this.playerVos.find(({ defPlayerId }) => isSameId(defPlayerId, defenderId));
    if (place) place.broken = isDefeated;
    this.record.isBroken ||= isBroken;
    this.attackedUntil = TimerMgr.time + ATTACK_MS;
  }

  /** All guards may have the same id: one place changes. */
  updateDefShowInfo({ lastDefPlayerId, defPlayerId, fighterMirror }: WarPlaceChange): void {
    const place = this.players.find((each) => isSameId(each.defPlayerId, lastDefPlayerId));
    if (place) Object.assign(place, { defPlayerId, fighterMirror });
  }
}

export function isMember({ defPlayerId }: Pick<CorpsMatchDefenderRecord, 'defPlayerId'>): boolean {
  return Number(defPlayerId) > 0;
}
