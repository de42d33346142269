import type { Node } from '#engine/scene/Node';
import type { FlyEffectIcon } from './FlyEffectIcon';
import type { FlyPlanBase } from './FlyPlanBase';

/** As a reward's `meta`: where it flies. As a node's name: in which camera's world the flight starts. */
export const FlyRewardTag = {
  __DARKSINGLE_FLY_REWARD_TAG: '__DARKSINGLE_FLY_REWARD_TAG',
  __DARKSINGLE_FLY_REWARD_BACKPACK_TAG: '__DARKSINGLE_FLY_REWARD_BACKPACK_TAG',
  __HANG_UP_FLY_REWARD_TAG: '__HANG_UP_FLY_REWARD_TAG',
  __INSTALLATION_FLY_REWARD_TAG: '__INSTALLATION_FLY_REWARD_TAG',
  __PET_DUNGEON_FLY_REWARD_TAG: '__PET_DUNGEON_FLY_REWARD_TAG',
} as const;

/** The places on the screen where rewards are kept. */
export const FlyTargetType = {
  DEFAULT: 'DEFAULT',
  DARK_SINGLE_PROGRESS: 'DARK_SINGLE_PROGRESS',
  DARK_SINGLE_BACKPACK: 'DARK_SINGLE_BACKPACK',
  INSTALLATION: 'INSTALLATION',
  PET_DUNGEON_REWATD: 'PET_DUNGEON_REWATD',
  CURRENCY_1: 'CURRENCY_1',
  CURRENCY_2: 'CURRENCY_2',
} as const;
export type FlyTarget = (typeof FlyTargetType)[keyof typeof FlyTargetType];

/** The ways in which icons can move. */
export const FlyPlanType = { DEFAULT: 'DEFAULT', HANG: 'HANG' } as const;
export type FlyPlan = (typeof FlyPlanType)[keyof typeof FlyPlanType];

/** The components that are added to a flying icon. */
export type FlyPlanRecord = readonly [icon: new () => FlyEffectIcon, plan: new () => FlyPlanBase];

/** An animation at the target, which plays when an icon arrives. */
export interface FlyTargetAnimation extends Node {
  Play(): Promise<void>;
  Remove?(): Promise<void>;
}
