import { SingletonM } from '#framework/decorators';
import type { TeamBaseModule } from './TeamBaseModule';
import type { TeamType } from './TeamType';

/** The models of the modes that have teams. Each enters itself. */
@SingletonM
export class TeamModule {
  declare static readonly ins: TeamModule;
  private readonly teamModule = new Map<TeamType, TeamBaseModule>();

  addModule(mode: TeamBaseModule): void {
    this.teamModule.set(mode.teamType, mode);
  }

  get(type: TeamType): TeamBaseModule | undefined {
    return this.teamModule.get(type);
  }

  get all(): TeamBaseModule[] {
    return [...this.teamModule.values()];
  }
}
