import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsMatchBuffConfigLO } from '#tables/guildWar/CorpsMatchBuffConfigLO';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import type { FortressRecord, WarDefender, WarPlaceChange } from './records';
import { bonusesOf, type WarBonus } from './warTexts';

/** For so long the map shows an attack. */
const ATTACK_MS = 5000;

/** A fortress of one side, with those who stand in it. */
export class Fortress {
  /** It is under attack until then. */
  attackedUntil = 0;

  constructor(public record: FortressRecord) {}

  get id(): number {
    return this.record.fortressId;
  }

  get row() {
    return CorpsMatchFortressConfigLO.get(this.id);
  }

  get name(): string {
    return this.row?.name ?? '';
  }

  get isBroken(): boolean {
    return this.record.isBroken;
  }

  get places(): readonly WarDefender[] {
    return this.record.players;
  }

  /** Who can still be attacked, hired guards too. */
  get standing(): WarDefender[] {
    return this.places.filter(({ broken }) => !broken);
  }

  /** The members in it. */
  get members(): WarDefender[] {
    return this.places.filter(isMember);
  }

  get size(): number {
    return this.row?.enterNum ?? 0;
  }

  get freePlaces(): number {
    return this.size - this.members.length;
  }

  /** The player has a place here. */
  get isOwnPost(): boolean {
    return this.members.some(({ defPlayerId }) => isSameId(defPlayerId, PlayerModule.ins.id));
  }

  get bonuses(): WarBonus[] {
    return bonusesOf(CorpsMatchBuffConfigLO.get(this.record.buffId ?? 0));
  }

  /** Somebody has attacked. What has fallen stays so, in whatever order the news arrive. */
  noteAttack(defenderId: Id, isDefeated: boolean, isBroken: boolean): void {
    for (const place of this.places) if (isSameId(place.defPlayerId, defenderId)) place.broken ||= isDefeated;
    this.record.isBroken ||= isBroken;
    this.attackedUntil = TimerMgr.time + ATTACK_MS;
  }

  notePlace({ lastDefPlayerId, defPlayerId, fighterMirror }: WarPlaceChange): void {
    for (const place of this.places) {
      if (isSameId(place.defPlayerId, lastDefPlayerId)) Object.assign(place, { defPlayerId, fighterMirror });
    }
  }
}

export function isMember({ defPlayerId }: Pick<WarDefender, 'defPlayerId'>): boolean {
  return Number(defPlayerId) > 0;
}
