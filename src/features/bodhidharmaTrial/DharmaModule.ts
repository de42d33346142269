import { BattleMsg } from '#battle/net/BattleMsg';
import { DharmaWaveMonsterComp } from '#battle/sim/bodhidharma/DharmaWaveMonsterComp';
import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleType } from '#battle/sim/data/BattleType';
import type { BattleComplete } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { withIds } from '#framework/tally';
import { dayStartOf } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import { ClaimState } from '#model/claim/ClaimState';
import { Thresholds } from '#model/claim/Thresholds';
import { keepRedPoints } from '#model/keepRedPoints';
import type { CostSO } from '#model/reward/CostSO';
import { DharmaModuleIdx } from '#net/protocol/DharmaModuleIdx';
import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import { DharmaWaveConfigLO } from '#tables/bodhidharmaTrial/DharmaWaveConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DharmaMsg } from './DharmaMsg';
import { DharmaDeployMgr } from './lent/DharmaDeployMgr';
import { DharmaZhaoshiMgr } from './lent/DharmaZhaoshiMgr';
import type { DharmaInfo } from './records';
import { type Wave, waveAfter } from './waves';

declare module '#framework/modules/Modules' {
  interface Modules {
    DharmaModule: DharmaModule;
  }
}

const TYPE = BattleType.DHARMA.name;
/** Where a reward stands in the list, by its state: those to claim first, the claimed ones last. */
const PLACES: Partial<Record<ClaimState, number>> = { [ClaimState.CLAIMABLE]: 0, [ClaimState.CLAIMED]: 2 };

/**
 * The Bodhidharma trial: waves that are fought one after the other, in one battle for as long as the player wins. After
 * a defeat, and on every new day, the next run begins some waves below the best one.
 */
@MVCRegister('DharmaModule')
export class DharmaModule extends BaseModule {
  declare static readonly ins: DharmaModule;
  static override readonly moduleId = DharmaModuleIdx.MODULE;

  info: DharmaInfo = infoFrom();
  /** The rewards for the first victory over each wave. */
  readonly firsts = new Thresholds({
    rows: () => DharmaWaveConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.historyWave,
    drawn: () => this.info.drawWaveRewards,
  });
  /** The martial arts that the trial lends, and the moves that they wear. */
  readonly lent = new DharmaDeployMgr(this);
  readonly lentMoves = new DharmaZhaoshiMgr(this.lent);
  /** The last wave that was won in the run whose battle or summary is shown. */
  tempWave = 0;
  private fought: Wave | undefined;

  override onInit(info?: Partial<DharmaInfo>): void {
    this.info = infoFrom(info);
    this.lent.initMarVo();
    this.lentMoves.settle(Object.values(this.info.maInfoss));
    this.updateModel(DharmaMsg.DHARMA_DRAW);
  }

  override onEnterGame(): void {
    DharmaWaveMonsterComp.getWaveLo = () => this.fought;
    DharmaWaveMonsterComp.onNextGroup = () => BattleRoomMgr.ins.updateModel(BattleMsg.NEXT_1v1_1vN);
    if (!BattleRoomMgr.ins.isRunning(TYPE)) this.resetTempWave();
    keepRedPoints(UiId.BODBIDHARMA_TRAIL, [this, this.lent], {
      [UiId.BODBIDHARMA_TRAIL_ACH_FIRST]: () => this.firsts.due.length > 0,
      // A player who has put some of the lent cards into slots may be content with them.
      [RedPointId.BODBIDHARMA_TRAIL_FREE]: () => this.remainFreshTimes > 0 && this.lent.deployedCards.length === 0,
    });
  }

  override onExitGame(): void {
    this.lentMoves.clear();
  }

  /** A battle of yesterday is broken off. */
  override onZeroHour(): void {
    Object.assign(this.info, { dailyMaxWave: 0, refreshTimes: 0 });
    this.resetWave();
    if (BattleRoomMgr.ins.isRunning(TYPE)) {
      const name = UiSettingLO.get(UiId.BODBIDHARMA_TRAIL)?.title || '铜人阵';
      ConfirmWin.ask({ text: `${name}已重置`, hasCancel: false });
      BattleRoomMgr.ins.clearRoom(TYPE);
    }
    this.updateModel(DharmaMsg.DHARMA_ATTACK_END);
  }

  get wave(): number {
    return this.info.wave;
  }

  get historyWave(): number {
    return this.info.historyWave;
  }

  /** The last wave that still counts as won after a defeat. */
  get waveAfterDefeat(): number {
    return Math.max(0, this.historyWave - DharmaValueConfigLO.BACK_WAVE);
  }

  /** Undefined when the last wave is won. */
  getNextWaveLo(): Wave | undefined {
    return waveAfter(this.wave);
  }

  /** Whether the wave was ever won. */
  checkIsHistoryWin(waveId: number): boolean {
    return waveId <= this.historyWave;
  }

  /** The next wave that would be won for the first time. */
  getNextFirstCondition(): Wave | undefined {
    return waveAfter(this.historyWave);
  }

  /** What the screen announces: the next wave, and the one before the last when nothing is left. */
  getNextWaveLoShow(): Wave | undefined {
    return this.getNextWaveLo() ?? DharmaWaveConfigLO.getAll().at(-2);
  }

  /** The wave whose first victory the screen announces. */
  get shownFirst(): Wave | undefined {
    return this.wave === 0 ? waveAfter(0) : (this.getNextFirstCondition() ?? DharmaWaveConfigLO.getLast());
  }

  /** All waves with the state of their first reward: those to be claimed, those still to be won, then the others. */
  get wavesByClaim(): [Wave, ClaimState][] {
    const placeOf = ([, state]: [Wave, ClaimState]) => PLACES[state] ?? 1;
    return [...this.firsts.states].sort((a, b) => placeOf(a) - placeOf(b));
  }

  attackS2C(battleInitInfo: BattleInitInfo): void {
    this.resetTempWave();
    BattleRoomMgr.ins.enter(battleInitInfo, this.beginWave());
  }

  /** The next wave's battle begins. Gives what the room is to call when it is over. */
  beginWave(): BattleComplete {
    const wave = this.getNextWaveLo();
    const day = dayStartOf();
    this.fought = wave;
    this.updateModel(DharmaMsg.DHARMA_ATTACK_START);
    return (isWin, _verdict, isUnjudged) => {
      if (!isUnjudged) this.attackEnd(wave, !!isWin, day === dayStartOf());
      else if (isWin) this.resetTempWave();
    };
  }

  /** A battle that was begun yesterday counts for the best wave only. */
  attackEnd(wave: Wave | undefined, isWin: boolean, isOfToday = true): void {
    const { info } = this;
    if (isWin && wave) {
      info.historyWave = Math.max(info.historyWave, wave.id);
      if (isOfToday) {
        info.wave = this.tempWave = wave.id;
        info.dailyMaxWave = Math.max(info.dailyMaxWave, wave.id);
      }
    } else if (!isWin && isOfToday) this.resetWave();
    this.updateModel(DharmaMsg.DHARMA_ATTACK_END);
  }

  /** The battle and its summary have gone. */
  resetTempWave(): void {
    this.tempWave = this.wave;
  }

  /** How often other martial arts can still be borrowed today, and how often for nothing. */
  get remainTimes(): number {
    return Math.max(0, DharmaValueConfigLO.DAILY_FRESH_NUM - this.info.refreshTimes);
  }

  get remainFreshTimes(): number {
    return Math.max(0, DharmaValueConfigLO.FREE_REFRESH_TIMES - this.info.refreshTimes);
  }

  /** The price of the next borrowing; none when that is free. */
  get refreshCost(): CostSO | undefined {
    return this.remainFreshTimes > 0 ? undefined : DharmaValueConfigLO.COST_ITEMS;
  }

  refreshMaHandler(maInfoss: DharmaInfo['maInfoss']): void {
    this.info.refreshTimes++;
    this.lend(maInfoss);
  }

  /** Other martial arts are lent: the slots are empty, and no move is worn. */
  lend(maInfoss: DharmaInfo['maInfoss']): void {
    this.info.maInfoss = maInfoss;
    this.lentMoves.clear();
    this.lent.initMarVo();
    void this.lent.clearDeploy();
    this.updateModel(DharmaMsg.DHARMA_MARTIAL_UPDATE);
  }

  drawWaveHandler(waveIds: readonly number[]): void {
    this.info.drawWaveRewards = withIds(this.info.drawWaveRewards, ...waveIds).map(Number);
    this.updateModel(DharmaMsg.DHARMA_DRAW);
  }

  private resetWave(): void {
    this.info.wave = this.waveAfterDefeat;
  }
}

function infoFrom(info?: Partial<DharmaInfo>): DharmaInfo {
  const lent = { maInfoss: {}, mainSlot2Id: {}, assistSlot2Id: {} };
  return { wave: 0, historyWave: 0, dailyMaxWave: 0, drawWaveRewards: [], refreshTimes: 0, ...lent, ...info };
}
