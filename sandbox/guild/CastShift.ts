import { castMember } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import type { Guild } from './Guild';

const PAUSE_MS = 20_000;
const FIGHTERS = 8;

/** While somebody looks at a boss, the cast of the guild fights it too. It ends, so that time can be skipped. */
export class CastShift {
  private until = 0;

  constructor(
    private readonly guild: Guild,
    private readonly world: GameWorld,
  ) {}

  begin(fight: (memberId: string, index: number) => void): void {
    const now = this.world.now();
    if (this.until > now) return;
    const fighters = this.guild.company.seats.filter(({ id }) => castMember(id)).slice(0, FIGHTERS);
    this.until = now + PAUSE_MS * fighters.length;
    for (const [index, { id }] of fighters.entries()) {
      this.guild.company.soon(PAUSE_MS * (index + 1), id, () => fight(id, index));
    }
  }
}
