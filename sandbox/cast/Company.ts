import type { Id } from '#framework/requests/Commands';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { seeCast } from './presence';

/** People who act together, as a guild or a team: real players with the cast between them. */
export class Company<Seat extends { readonly id: string } = { id: string }> {
  constructor(
    readonly world: GameWorld,
    /** The members. Change the list as you like. */
    readonly seats: Seat[] = [],
  ) {}

  seatOf(id: Id): Seat | undefined {
    return this.seats.find((seat) => seat.id === `${id}`);
  }

  remove(id: Id): void {
    const at = this.seats.findIndex((seat) => seat.id === `${id}`);
    if (at >= 0) this.seats.splice(at, 1);
  }

  /** The members who are real players. */
  get players(): Player[] {
    return this.world.allPlayers().filter(({ id }) => this.seatOf(id));
  }

  /** Reaches the real players who are in the game, except the one who has caused it. */
  push(module: number, command: number, value: unknown, exceptId?: Id): void {
    for (const player of this.players) if (player.id !== `${exceptId}`) player.push(module, command, value);
  }

  /** The member does something a little later, unless they have left by then. */
  soon(ms: number, memberId: Id, act: (seat: Seat) => void): void {
    this.world.at(this.world.now() + ms, () => {
      const seat = this.seatOf(memberId);
      if (!seat) return;
      seeCast(this.world, memberId);
      act(seat);
    });
  }
}
