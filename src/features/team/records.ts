import type { Bare, Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { TeamModuleIdx as Idx } from '#net/protocol/TeamModuleIdx';
import type { TeamType } from './TeamType';

/** A team as the server sends it. `Info` is what its mode adds. */
export interface TeamRecord<Info = unknown> {
  teamType: TeamType;
  teamId: number;
  teamName: string;
  captainId: Id;
  /** The members by their positions, from 1. A hired mirror has the player's id with a "-" before it. */
  position2Player?: Record<number, PlayerBaseVo> | null;
  readyIds: Id[];
  /** Applicants join without being asked about. */
  autoAgree: boolean;
  moduleInfo?: Info | null;
}

export interface TeamInvitation {
  teamType: TeamType;
  teamId: number;
  requestPlayer?: PlayerBaseVo | null;
}

/** Which teams a list shall hold, or a quick join may choose from. */
export interface TeamQuery {
  teamType: TeamType;
  /** The difficulty of a bounty. */
  dungeonId?: number;
}

interface OfType {
  teamType: TeamType;
}

export interface TeamCommands {
  /** The number or the name has to fit. */
  [Idx.SEARCH_TEAM](args: OfType & { teamId: number | null; teamName: string }): TeamRecord | null;
  [Idx.REFRESH_TEAM_LIST](args: { refreshIParam: TeamQuery }): TeamRecord[];
  [Idx.INVITE](args: OfType & { inviteType: 'FRIEND'; targetId: Id }): Bare<number>;
  [Idx.REFUSE_INVITE](args: OfType & { teamId: number }): Bare<number>;
  [Idx.AGREE_INVITE](args: OfType & { teamId: number }): Bare<number>;
  [Idx.APPLY](args: OfType & { teamId: number }): Bare<number>;
  [Idx.GET_APPLY_LIST](args: OfType): { applyPlayers: PlayerBaseVo[] };
  [Idx.AGREE](args: OfType & { applyIds: Id[] }): Bare<number>;
  [Idx.REFUSE](args: OfType & { applyIds: Id[] }): Bare<number>;
  [Idx.SET_AUTO_AGREE](args: OfType & { isAutoAgree: boolean }): Bare<number>;
  [Idx.QUIT_TEAM](args: OfType): Bare<number>;
  [Idx.CHANGE_POSITION](args: OfType & { position2PlayerId: Record<number, Id> }): void;
  [Idx.READY](args: OfType): void;
  [Idx.CANCEL_READY](args: OfType): void;
  [Idx.PROPOSE_MEMBER](args: OfType & { targetId: Id }): void;
  [Idx.MATCH_MEMBER](args: OfType): void;
  [Idx.GET_TEAM_INFO](args: OfType): TeamRecord | null;
  [Idx.NOTIFY_MEMBER_READY](args: OfType): void;
  [Idx.PLAY_FINISH](args: OfType): void;
  [Idx.CHANGE_CAPTAIN](args: OfType & { targetId: Id }): Bare<number>;
  [Idx.GET_INVITE_MIRROR](args: OfType): PlayerBaseVo[];
  [Idx.INVITE_MIRROR](args: OfType & { targetId: Id }): void;
  [Idx.JOIN_AUTO_TEAM](args: OfType & { refreshIParam: TeamQuery }): void;
}
