import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsBusinessValueConfigLO as Value } from '#tables/guild/CorpsBusinessValueConfigLO';
import type { AssistRequest } from './records';

/** In the order in which they are listed. */
enum AssistState {
  OPEN,
  OWN,
  HELPED,
  FULL,
}

/** Whom the members of the guild may help with their treasure boxes. */
export class AssistList {
  /** How often the player has helped today. */
  assistAmount = 0;
  private requests: AssistRequest[] = [];

  constructor(private readonly onChange: () => void) {}

  /** The requests, with those first that the player can help. */
  get sorted(): readonly AssistRequest[] {
    return [...this.requests].sort((a, b) => stateOf(a) - stateOf(b));
  }

  get isAssistLimit(): boolean {
    return this.assistAmount >= (Value.DAILY_ASSIST_MAX_TIMES ?? 0);
  }

  find(playerId: Id): AssistRequest | undefined {
    return this.requests.find(({ playerBaseVo }) => isSameId(playerBaseVo.id, playerId));
  }

  updateReqAssistList(requests: readonly AssistRequest[] | null): void {
    this.requests = [...(requests ?? [])];
    this.onChange();
  }

  /** A member asks, or asks for the next level of their box. */
  updateOtherAssistInfo(request: AssistRequest): void {
    const known = this.find(request.playerBaseVo.id);
    if (!known) this.requests.push(request);
    else if (known.treasureBoxLv !== request.treasureBoxLv) this.requests[this.requests.indexOf(known)] = request;
    this.onChange();
  }

  updateAssistOther(playerId: Id): void {
    const request = this.find(playerId);
    if (request && !hasId(request.assistIds ?? [], PlayerModule.ins.id)) {
      request.assistIds = withIds(request.assistIds ?? [], PlayerModule.ins.id);
      this.assistAmount++;
    }
    this.onChange();
  }

  updateAssistAmount(times: number): void {
    this.assistAmount = times;
    this.onChange();
  }

  clearAssistList(): void {
    this.assistAmount = 0;
    this.updateReqAssistList([]);
  }
}

function stateOf({ playerBaseVo, assistIds }: AssistRequest): AssistState {
  const helpers = assistIds ?? [];
  if (isSameId(playerBaseVo.id, PlayerModule.ins.id)) return AssistState.OWN;
  if (hasId(helpers, PlayerModule.ins.id)) return AssistState.HELPED;
  return helpers.length >= (Value.MAX_BE_ASSIST_TIMES ?? 0) ? AssistState.FULL : AssistState.OPEN;
}
