import { SingletonM } from '#framework/decorators';
import type { TeamBaseModule } from './TeamBaseModule';
import type { TeamType } from './TeamType';

/** The models of the modes that have teams. Each enters itself. */
@SingletonM
export class TeamModes {
  declare static readonly ins: TeamModes;
  private readonly modes = new Map<TeamType, TeamBaseModule>();

  add(mode: TeamBaseModule): void {
    this.modes.set(mode.teamType, mode);
  }

  get(type: TeamType): TeamBaseModule | undefined {
    return this.modes.get(type);
  }

  get all(): TeamBaseModule[] {
    return [...this.modes.values()];
  }
}
