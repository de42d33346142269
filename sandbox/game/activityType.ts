import type { ActivityType } from '#features/activity/ActivityType';
import type { ActivityCommands, ActivityRecord } from '#features/activity/records';
import type { ArgsOf } from '#framework/requests/Commands';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import type { Feature, Happening } from './feature';
import type { Player } from './Player';
import type { Things } from './records';

/** Days count from the last midnight, so that steps of 24 hours and calendar days agree. */
export interface Run {
  days: number;
  daysAgo?: number;
  /** Further days on which rewards can only be taken. */
  rewardDays?: number;
  /** At its end it begins again, with a new content. */
  repeats?: boolean;
}

export interface ActivityTasks {
  /** Name of a `TaskType`. */
  type: string;
  rows(activityId: number): readonly { id: number; eventId: number; rewards?: Things }[];
  /** The tasks begin anew at midnight. */
  isDaily?: boolean;
}

/** What an order is for. */
export interface Sale {
  /** Row of `ChargeGoodsLO`. */
  chargeId: number;
  /** Runs when it is paid. The result is pushed with the `activityId`: `{ rewardResult: player.give(…) }`. */
  deliver(): object;
}

type Hook<Content> = (activity: ActivityRecord<Content>, player: Player) => void;
type Answer<Content, Command extends keyof ActivityCommands, Result = unknown> = (
  activity: ActivityRecord<Content>,
  args: ArgsOf<ActivityCommands[Command]>,
  player: Player,
) => Result;

/** What the local world knows of one type of activity. Each row of `ActivityTypeConfigLO` with that type is one. */
export interface ActivityKind<Content> {
  type: `${ActivityType}`;
  /** When the activity runs for a new role; null: only after `startActivity`. Fourteen days when left out. */
  runs?(activityId: number, player: Player): Run | null;
  /** The content at the activity's start. It is kept, and answers change it. */
  content(activityId: number, player: Player): Content;
  /** What the client gets, if that differs from what is kept. */
  sent?(activity: ActivityRecord<Content>, player: Player): unknown;
  /** Tasks that start and end with the activity, sent as the content's `tasks`. Claims pay them, or call `drawTask`. */
  tasks?: ActivityTasks;
  /** What the activity adds to the stage `veteran`. Other stages belong to a plain feature, which has `activityOf`. */
  veteran?: Hook<Content>;
  /** At midnight; the content is pushed afterwards. */
  newDay?: Hook<Content>;
  /** When its time is over, while it can still be asked. */
  ends?: Hook<Content>;
  /** What the player has earned and not taken. At the activity's end it comes by mail, with the rewards of `tasks`. */
  unclaimed?(activity: ActivityRecord<Content>, player: Player): readonly { rewards?: Things }[];
  /** Told of what the player does. Call `pushContent` when the client is to learn of a change. */
  hears?(activity: ActivityRecord<Content>, happening: Happening, player: Player): void;

  draw?: Answer<Content, typeof Idx.COMMAND_DRAW_ITEM_REWARD>;
  buy?: Answer<Content, typeof Idx.COMMAND_BUY_GOODS>;
  order?: Answer<Content, typeof Idx.COMMAND_ORDER, Sale>;
  drawTask?: Answer<Content, typeof Idx.COMMAND_DRAW_TASK_REWARD>;
  operate?: Answer<Content, typeof Idx.COMMAND_OPERATE>;
  fight?: Answer<Content, typeof Idx.COMMAND_FIGHT>;
  fakeFight?: Answer<Content, typeof Idx.FAKE_FIGHT>;
  lottery?: Answer<Content, typeof Idx.LOTTERY>;
  select?: Answer<Content, typeof Idx.LOTTERY_SELECT>;
  adDouble?: Answer<Content, typeof Idx.WATCH_ADVERTISEMENT_DOUBLE>;
}

export interface ActivityFeature<Content> extends Feature<undefined> {
  kind: ActivityKind<Content>;
}

/** Declares a type of activity; export it as the default of a file in `activities/`. */
export function activityType<Content>(kind: ActivityKind<Content>): ActivityFeature<Content> {
  return { module: Idx.MODULE, kind };
}
