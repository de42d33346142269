import type { Notice } from '#features/notice/records';
import type { Id } from '#framework/requests/Commands';

declare module '#framework/core/Listener' {
  interface EventData {
    GUARD_GOODS_OVER: Id;
    GUARD_SKILL_POST: Notice;
  }
}

/** What the convoys tell their views. */
export const GuardMsg = {
  /** Another phase of the season has begun, or another season. */
  GUARD_ACTIVITY_UPDATE: 'GUARD_ACTIVITY_UPDATE',
  GUARD_MODULE_INFO: 'GUARD_MODULE_INFO',
  /** Carts have come or gone. */
  GUARD_GOODS_INFO_UPDATE: 'GUARD_GOODS_INFO_UPDATE',
  /** The guild has sent a convoy, or the player escorts one. */
  GUARD_ESCORT_UPDATE: 'GUARD_ESCORT_UPDATE',
  /** The grade of the guild's next goods. */
  GUARD_GOODS_QUALITY: 'GUARD_GOODS_QUALITY',
  /** A cart was looked at. */
  GUARD_VIEW_GOODS_INFO: 'GUARD_VIEW_GOODS_INFO',
  /** A cart can no longer be attacked: with its id. */
  GUARD_GOODS_OVER: 'GUARD_GOODS_OVER',
  GUARD_VIEW_CORPS_RECORDS: 'GUARD_VIEW_CORPS_RECORDS',
  GUARD_ACHIEVE_UPDATE: 'GUARD_ACHIEVE_UPDATE',
  /** A fighter was beaten on the road. Comes with the notice. */
  GUARD_SKILL_POST: 'GUARD_SKILL_POST',
  /** The player was beaten beside the guild's cart. */
  GUARD_REVIVE_HURT: 'GUARD_REVIVE_HURT',
} as const;
