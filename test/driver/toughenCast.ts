import { onTestFinished, vi } from 'vitest';
import { CastMember } from '#sandbox/cast/CastMember';

/** Until the test is over the player loses to everybody. */
export function toughenCast(): void {
  const { fighter } = CastMember.prototype;
  const spy = vi.spyOn(CastMember.prototype, 'fighter').mockImplementation(function (this: CastMember) {
    const tough = fighter.call(this);
    Object.assign(tough.units[0].values ?? {}, { HP: 1e9, HP_MAX: 1e9, ATTACK: 1e7 });
    return tough;
  });
  onTestFinished(() => spy.mockRestore());
}
