import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { AmountPicker } from '#model/cell/AmountPicker';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, countdown, label, list, medalButton, row, stack, view } from '#ui/layout/pieces';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import { FightingPlatformNetCmd } from '../FightingPlatformNetCmd';
import { FightingPlatformPhase as Phase } from '../FightingPlatformPhase';
import { nextOf, RoundStep } from '../PlatformTimetable';
import { PlatformButtons } from '../view/PlatformButtons';
import { CandidateItem, type CandidateRow } from './CandidateItem';
import { GuessRecordWin, payoutOf } from './GuessRecordWin';

const GuessViewH = bind(
  CBaseView,
  {
    questionBox: column(
      { w: 608, gap: 4, live: true },
      {
        descTF: label('', { color: Look.cinnabar }),
        infoBox: row(
          { gap: 24, live: true },
          {
            curGroupTF: label('', { size: TypeSize.small }),
            endTimeTF: countdown('竞猜截止：$1', { size: TypeSize.small }),
          },
        ),
      },
    ),
    candidateList: list(() => CandidateItem, { empty: '选手尚未揭晓，敬请期待' }),
    betBox: stack(
      { h: 160 },
      {
        pickBox: column(
          { gap: 4 },
          {
            payoutTF: label('', { w: 560, size: TypeSize.small, color: Look.fadedInk }),
            picker: view(() => AmountPicker),
          },
        ),
        choiceTF: label('', { w: 560, size: TypeSize.large, color: Look.jade }),
      },
    ),
    buttonBox: row(
      { w: 608, gap: 24 },
      {
        buttons: view(() => PlatformButtons),
        recordBtn: medalButton('记录', { emblem: 'scroll-brush', isOnPaper: true }),
        sureBtn: button('确认竞猜', { main: true, w: 240 }),
      },
    ),
  },
  { gap: 8 },
);

/** The candidates of a guess: one can be chosen, and coins put on them. */
@component('GuessView')
export class GuessView extends GuessViewH {
  private selected: Id | undefined;
  /** Chosen by the player; otherwise all coins are put in. */
  private amount: number | undefined;

  override onInit(): void {
    this.picker.onChange = (amount) => {
      this.amount = amount;
      this.showPayout();
    };
  }

  override regView(): void {
    const { GUESS, INFO, STEP } = FightingPlatformMsg;
    this.regViewFun(FightingPlatformModule.ins, [GUESS, INFO, STEP], this.draw);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.guess);
    this.addClick(this.recordBtn, () => GuessRecordWin.openUI());
  }

  onUpdate(): void {
    drawCoins();
    FightingPlatformModule.ins.askGuess();
    this.selected = this.amount = undefined;
    this.draw();
    this.candidateList.scrollToTop();
  }

  private draw(): void {
    if (!this.visible) return;
    const { timetable, guess, phase, canDrawCoins, canGuess, betCoinCount } = FightingPlatformModule.ins;
    const isFirst = timetable.guessPhase === Phase.FIRST_GUESS;
    this.descTF.text = `哪位少侠将会在剑荡八荒${isFirst ? '晋级八强' : '问鼎冠军'}？`;
    this.curGroupTF.text = guess && isFirst ? `第${guess.groupId}组` : '';
    const end = phase?.isGuess ? nextOf(phase) : undefined;
    this.endTimeTF.set(end && timetable.dateOf(end));

    const chosen = guess?.target || this.selected;
    this.candidateList.array = (guess?.players ?? []).map((candidate): CandidateRow => {
      const { playerId } = candidate;
      const isChosen = !!chosen && isSameId(chosen, playerId);
      return { candidate, isChosen, isOpen: canGuess, onChoose: () => this.choose(playerId) };
    });
    this.pickBox.visible = canGuess;
    this.choiceTF.text = canGuess ? '' : choiceText();
    this.picker.setRange(Math.min(1, betCoinCount), betCoinCount, Math.min(this.amount ?? Infinity, betCoinCount));
    this.showPayout();
    this.sureBtn.gray = !canGuess;
    if (guess?.target) this.sureBtn.text = '已竞猜';
    else if (!canGuess) this.sureBtn.text = '竞猜已结束';
    else this.sureBtn.text = canDrawCoins ? '领取竞猜币' : '确认竞猜';
  }

  private showPayout(): void {
    const [won, lost] = [true, false].map((win) => payoutOf({ win, betAmount: this.picker.amount }));
    this.payoutTF.text = `猜中返还竞猜币${won}枚，未中返还${lost}枚`;
  }

  /** A second tap takes the choice back. */
  private choose(playerId: Id): void {
    const reason = refusal();
    if (reason) App.tips.toast(reason);
    else this.selected = isSameId(this.selected, playerId) ? undefined : playerId;
    this.draw();
  }

  private guess(): void {
    const { picker, selected } = this;
    const reason = refusal();
    if (reason) App.tips.toast(reason);
    else if (FightingPlatformModule.ins.canDrawCoins) drawCoins();
    else if (!selected) App.tips.toast('请先选择要竞猜的目标');
    else if (picker.amount <= 0) App.tips.toast('竞猜币不足');
    else FightingPlatformNetCmd.ins.bet(selected, picker.amount);
  }
}

/** Asked for as the guess is opened; after a refusal the player asks by hand. */
function drawCoins(): void {
  const { phase, canDrawCoins } = FightingPlatformModule.ins;
  if (phase && canDrawCoins) FightingPlatformNetCmd.ins.drawBetCoin(phase);
}

function choiceText(): string {
  const { guess, timetable } = FightingPlatformModule.ins;
  const { target, players } = guess ?? {};
  const isDecided = timetable.round === Phase.BATTLE_1 && timetable.step === RoundStep.OVER;
  const chosen = players?.find(({ playerId }) => target && isSameId(playerId, target));
  if (!chosen) return '本次未参与竞猜';
  return `已支持${chosen.modelInfo.name}，${isDecided ? '结果见竞猜记录' : '静候佳音'}`;
}

/** Why no guess is taken. */
function refusal(): string {
  const { phase, guess } = FightingPlatformModule.ins;
  if (!phase?.isGuess) return '当前不在竞猜阶段';
  if (guess?.target) return '本次已进行过竞猜';
  return guess?.phase === phase.name ? '' : '本次竞猜已结束';
}
