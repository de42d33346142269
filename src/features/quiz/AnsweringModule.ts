import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { AnsweringModuleIdx } from '#net/protocol/AnsweringModuleIdx';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { AnsweringAchievementConfigLO } from '#tables/quiz/AnsweringAchievementConfigLO';
import { AnsweringQuestionConfigLO } from '#tables/quiz/AnsweringQuestionConfigLO';
import { AnsweringValueConfigLO } from '#tables/quiz/AnsweringValueConfigLO';
import { AnsweringMsg } from './AnsweringMsg';
import { AchievementState, AnsweringState } from './AnsweringState';
import type { AnsweringRecord, AnswerVerdict, QuizStart } from './records';
import { AnsweringFailResultScene } from './view/AnsweringFailResultScene';

declare module '#framework/modules/Modules' {
  interface Modules {
    AnsweringModule: AnsweringModule;
  }
}

const SUBJECT_KEY = 'ANSWERING_SELECT_RANK_TYPE';

/** The daily quiz: one subject, a row of questions against the clock, and rewards for the number of answers. */
@MVCRegister('AnsweringModule')
export class AnsweringModule extends BaseModule {
  declare static readonly ins: AnsweringModule;
  static override readonly moduleId = AnsweringModuleIdx.MODULE;

  /** The chosen subject. */
  curRankType: string | undefined;
  /** The chosen letter of the current question. */
  curAnsType: string | undefined;
  private record: AnsweringRecord | undefined;
  private readonly deadline = new Deadline();

  override onInit(record?: AnsweringRecord): void {
    this.record = record ?? this.record;
    // After a reconnection the current question may be another one.
    this.curAnsType = undefined;
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.ANSWERING, [this], { [RedPointId.ANSWERING]: () => this.checkRed() });
    if (!this.record) return;
    const subject = ClientDataModule.ins.getValue(SUBJECT_KEY);
    this.curRankType = typeof subject === 'string' ? subject : undefined;
    this.planEnd();
    this.updateModel(AnsweringMsg.ANSWERING_CHECK);
  }

  override onExitGame(): void {
    this.curAnsType = undefined;
    this.deadline.clear();
  }

  override onZeroHour(): void {
    if (!this.record) return;
    this.record = { ...this.record, ...newDay() };
    this.curRankType = this.curAnsType = undefined;
    this.planEnd();
    ClientDataModule.ins.setValue(SUBJECT_KEY, null);
    this.updateModel(AnsweringMsg.ANSWERING_TIMES_FRESH);
  }

  get dailyScore(): number {
    return this.record?.dailyScore ?? 0;
  }

  get totalAnsweringNum(): number {
    return this.record?.totalAnsweringNum ?? 0;
  }

  get surplusQuestions(): readonly number[] {
    return this.record?.surplusQuestions ?? [];
  }

  get drawIds(): readonly number[] | undefined {
    return this.record?.drawIds;
  }

  get answeredToday(): boolean {
    return this.record?.answeredToday ?? false;
  }

  get startAnswerTime(): number | undefined {
    return this.record?.startAnswerTime ?? undefined;
  }

  isOpen(): boolean {
    const setting = UiSettingLO.get(UiId.ANSWERING);
    const conditions = [setting?.conditionID, AnsweringValueConfigLO.CONDITION_ID];
    return !!setting && conditions.every((id) => ConditionMgr.checkCondition(id));
  }

  getAnsState(): AnsweringState {
    const endTime = this.getTodayEndTime();
    if (endTime === undefined) return AnsweringState.NOT_ANSWERED;
    return endTime < TimerMgr.time || this.surplusQuestions.length === 0
      ? AnsweringState.ANSWERED
      : AnsweringState.ANSWERING;
  }

  getCurQestion() {
    const [id] = this.surplusQuestions;
    return id === undefined ? undefined : AnsweringQuestionConfigLO.get(id);
  }

  getTodayEndTime(): number | undefined {
    if (!this.answeredToday) return undefined;
    return (this.startAnswerTime ?? 0) + AnsweringValueConfigLO.ANSWERING_TIME_LIMIT * DateUtil.ONE_MINUE;
  }

  getAchState(id: number): AchievementState {
    const row = AnsweringAchievementConfigLO.get(id);
    if (!row) return AchievementState.UNREACHED;
    if (this.drawIds?.includes(id)) return AchievementState.DRAWN;
    return this.isAchReward(row) ? AchievementState.REACHED : AchievementState.UNREACHED;
  }

  /** An achievement's id is the number of answers that it asks for. */
  isAchReward(row: { id: number }): boolean {
    return this.totalAnsweringNum >= row.id;
  }

  /** Picks an answer. */
  checkOption(letter: string): void {
    this.curAnsType = letter;
    this.updateModel(AnsweringMsg.ANSWERING_CHECK);
  }

  /** Chooses the subject whose ranking is shown. */
  checkRankType(type: string): void {
    this.curRankType = type;
    ClientDataModule.ins.setValue(SUBJECT_KEY, type);
    this.updateModel(AnsweringMsg.ANSWERING_CHECK);
  }

  startAnsweringHandler({ questionIds, answerStartTime }: QuizStart): void {
    this.change({ surplusQuestions: [...(questionIds ?? [])], answeredToday: true, startAnswerTime: answerStartTime });
    this.planEnd();
    this.updateModel(AnsweringMsg.ANSWERING_START);
  }

  /** `letter` is the one that was sent: the player may have chosen another since. */
  answeringHandler(questionId: number, { answerResult, rewardResults }: AnswerVerdict, letter: string): void {
    if (answerResult) RewardListScene.openTips(rewardResults);
    else AnsweringFailResultScene.openUI(rewardResults);
    const score = (answerResult && AnsweringQuestionConfigLO.get(questionId)?.score) || 0;
    const place = this.surplusQuestions.indexOf(questionId);
    this.curAnsType = undefined;
    this.change({
      dailyScore: this.dailyScore + score,
      totalAnsweringNum: this.totalAnsweringNum + 1,
      surplusQuestions: this.surplusQuestions.filter((_id, index) => index !== place),
    });
    this.updateModel(AnsweringMsg.ANSWERING_FRESH, [answerResult, letter]);
  }

  drawAchievementHandler(achievementIds: readonly number[], rewards: RewardRecord[]): void {
    RewardListScene.openTips(rewards);
    this.change({ drawIds: [...(this.drawIds ?? []), ...achievementIds] });
    this.updateModel(AnsweringMsg.ANSWERING_DRAW_ACHIEVEMENT);
  }

  /** Today's quiz waits, or a reward of it does. */
  checkRed(): boolean {
    const isWaiting = ({ id }: { id: number }) => this.getAchState(id) === AchievementState.REACHED;
    return (
      !!this.record && this.isOpen() && (!this.answeredToday || AnsweringAchievementConfigLO.getAll().some(isWaiting))
    );
  }

  private change(changes: Partial<AnsweringRecord>): void {
    this.record = { ...(this.record ?? newDay()), ...changes };
  }

  private planEnd(): void {
    this.deadline.clear();
    if (this.getAnsState() !== AnsweringState.ANSWERING) return;
    // The end instant itself still belongs to the quiz.
    this.deadline.set((this.getTodayEndTime() ?? 0) + 1, () => this.updateModel(AnsweringMsg.ANSWERING_END));
  }
}

function newDay(): AnsweringRecord {
  return {
    startAnswerTime: null,
    answeredToday: false,
    dailyScore: 0,
    surplusQuestions: [],
    drawIds: [],
    totalAnsweringNum: 0,
  };
}
