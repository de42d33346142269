import type { TableRow } from '#tables/core/TableRow';
import { GroupFightingStageConfigLO } from '#tables/groupFighting/GroupFightingStageConfigLO';
import type { StageChange } from './records';

export type Stage = TableRow<typeof GroupFightingStageConfigLO>;

const NO_STAGE = '无段位';

export function stageOf(id: number | null | undefined): Stage | undefined {
  return id ? GroupFightingStageConfigLO.get(id) : undefined;
}

/** What a view shows of a player who has no stage yet: the first one, without its stars. */
export function shownStage(id: number | null | undefined): { row: Stage | undefined; name: string; hasStars: boolean } {
  const row = stageOf(id);
  return { row: row ?? GroupFightingStageConfigLO.getDefault(), name: row?.name ?? NO_STAGE, hasStars: !!row };
}

export function nextStage(stage: Stage | undefined): Stage | undefined {
  return stage && GroupFightingStageConfigLO.getMultiOne(['level'], [stage.level + 1]);
}

/** The stars that its tier has; 0 for the last stage, where only the place counts. */
export function mostStars(stage: Stage | undefined): number {
  if (!stage || !nextStage(stage)) return 0;
  let last = stage;
  for (let next = nextStage(last); next?.bigStage === stage.bigStage; next = nextStage(last)) last = next;
  return last.star;
}

/** A higher tier; a star more is none. */
export function isPromotion(oldId: number | null | undefined, newId: number | null | undefined): boolean {
  const [old, now] = [stageOf(oldId), stageOf(newId)];
  return !!now && (!old || (old.bigStage !== now.bigStage && now.level > old.level));
}

/** Offsets of the stars below a badge, by their number. */
const ARCS: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [],
  [[0, -18]],
  [
    [-25, -18],
    [25, -18],
  ],
  [
    [-48, -30],
    [0, -18],
    [48, -30],
  ],
  [
    [-76, -44],
    [-25, -18],
    [25, -18],
    [76, -44],
  ],
  [
    [-90, -60],
    [-48, -30],
    [0, -18],
    [48, -30],
    [90, -60],
  ],
];

export function starPlace(count: number, index: number): readonly [x: number, y: number] {
  return ARCS[count]?.[index] ?? [0, 0];
}

function colouredName({ name, color, strokeColor }: Stage): string {
  return color && strokeColor
    ? `<outline color=${strokeColor} width=2><color=${color}>${name}</color></outline>`
    : name;
}

/** With markup; empty when there is nothing to tell. */
export function stageChangeText({ gloryDrown, lastStage }: StageChange, current: number | null | undefined): string {
  const [drown, last, now] = [stageOf(gloryDrown), stageOf(lastStage), stageOf(current)];
  if (drown) return `您离开的期间受到其他玩家挑战，<br/>段位发生了变化，降至${colouredName(drown)}段位`;
  if (!last) return '';
  const lines = [
    '新赛季开启',
    `根据您上赛季段位：${colouredName(last)}`,
    `本赛季开启段位：${now ? colouredName(now) : NO_STAGE}`,
  ];
  return lines.join('，<br/>');
}
