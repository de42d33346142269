import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { FriendRecord } from './records';
import { SocialityModule } from './SocialityModule';
import { SocialityNetCmd } from './SocialityNetCmd';

export enum FriendPointState {
  NONE,
  /** A point of this friend waits to be drawn. */
  NO_RECEIVE,
  /** The player has not given this friend a point today. */
  NO_GIVE,
}

/** A player in one of the lists, and what can be done about them. */
export class FriendVo {
  private constructor(public data: FriendRecord) {}

  static create(record: FriendRecord): FriendVo {
    return new FriendVo(record);
  }

  get id(): Id {
    return this.data.id;
  }

  get onlyId(): Id {
    return this.data.id;
  }

  get name(): string {
    return this.data.name;
  }

  get fight(): number {
    return this.data.fight;
  }

  get online(): boolean {
    return this.data.online;
  }

  get logoutTime(): number {
    return this.data.logoutTime;
  }

  get state(): FriendPointState {
    const { actionPoints, isReceivePointLimit } = SocialityModule.ins;
    if (!isReceivePointLimit && actionPoints.some((id) => isSameId(id, this.id))) return FriendPointState.NO_RECEIVE;
    return this.data.sendPoint ? FriendPointState.NONE : FriendPointState.NO_GIVE;
  }

  update(record: FriendRecord): this {
    this.data = record;
    return this;
  }

  give(): void {
    SocialityNetCmd.ins.sendPoint(this.id);
  }

  receive(): void {
    SocialityNetCmd.ins.drawFriendPoint(this.id);
  }

  apply(): void {
    SocialityNetCmd.ins.applyFriend([this.id]);
  }

  agree(): void {
    SocialityNetCmd.ins.agreeApply(this.id);
  }

  refuse(): void {
    SocialityNetCmd.ins.refuseApply(this.id);
  }

  removeBlack(): void {
    SocialityNetCmd.ins.removeBlacklist(this.id);
  }
}
