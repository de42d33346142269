import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import type { RewardLike } from '../cell/RewardCell';
import { ClaimState } from './ClaimState';
import { TaskRowH } from './TaskRow.h';

export interface TaskRowData {
  text: string;
  progress: number;
  total: number;
  /** The progress is a record of the player, and is shown in full even beyond the total. */
  isRecord?: boolean;
  rewards: readonly RewardLike[] | undefined;
  state: ClaimState;
  onClaim(): void;
  /** Leads to where the task is done. Without it the row only says that the task isn't finished. */
  onGo?: (() => void) | undefined;
  /** Replaces the text "前往". */
  goText?: string;
}

/** A task with its progress, its rewards and one of go, claim and claimed. Wider: `bind(TaskRow, {}, { w: 672 })`. */
@component('TaskRow')
export class TaskRow extends TaskRowH {
  private task: TaskRowData | undefined;

  override onShow(): void {
    this.addClick(this.goBtn, () => this.task?.onGo?.());
    this.addClick(this.drawBtn, () => this.task?.onClaim());
  }

  setData(task: TaskRowData): void {
    this.task = task;
    const { state, total } = task;
    const isClaimed = state === ClaimState.CLAIMED;
    const isDone = isClaimed || state === ClaimState.CLAIMABLE;
    const progress = isDone ? total : Math.min(task.progress, total);
    this.taskTF.text = task.text;
    this.rewardStrip.array = task.rewards;
    this.progressBar.progress = progress / total;
    this.progressTF.text = StringUtil.num2WanPair(task.isRecord ? task.progress : progress, total).join('/');
    this.goBtn.visible = !isDone && !!task.onGo;
    this.goBtn.text = task.goText ?? '前往';
    this.waitTF.visible = !isDone && !task.onGo;
    this.drawBtn.visible = state === ClaimState.CLAIMABLE;
    this.drawImg.visible = isClaimed;
    this.stateBox.visible = !isClaimed;
    this.taskBox.alpha = isClaimed ? 0.55 : 1;
  }
}
