import { ActivityModule } from '#features/activity/ActivityModule';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { CutAKnifeModuleIdx } from '#net/protocol/CutAKnifeModuleIdx';
import { CutAKnifeValueConfigLO } from '#tables/smallEvents/CutAKnifeValueConfigLO';
import { type BargainCard, stateByTime } from './bargainRules';
import { CardState, REFUSALS } from './CardState';
import { CutAKnifeMsg } from './CutAKnifeMsg';
import { CutAKnifeParser } from './CutAKnifeParser';
import type { CutPush } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    CutAKnifeModule: CutAKnifeModule;
  }
}

const LASTING_STATES = [CardState.HELPED, CardState.LOWEST_PRICE, CardState.BOUGHT, CardState.BARGAIN_OVER];

/** Finds the player's bargain, keeps the pause between two cards, and knows the state of everybody's cards. */
@MVCRegister('CutAKnifeModule')
export class CutAKnifeModule extends BaseModule {
  declare static readonly ins: CutAKnifeModule;
  static override readonly moduleId = CutAKnifeModuleIdx.MODULE;

  /** When the next card may be sent, to whichever channel. */
  netxTime = 0;
  /** What the server has said of other players' bargains; kept for the whole run. */
  private readonly learnt = new Set<string>();

  /** The first bargain that is open. */
  curCutAKnifeParser(): CutAKnifeParser | undefined {
    return ActivityModule.ins
      .getActivitiesByClientType(UiId.CUT_AKNIFE)
      .filter((parser) => parser instanceof CutAKnifeParser)
      .find((parser) => parser.isOpen());
  }

  isOpen(): boolean {
    return !!this.curCutAKnifeParser();
  }

  getState(card: BargainCard): CardState {
    return LASTING_STATES.find((state) => this.knows(card, state)) ?? stateByTime(card);
  }

  /** The link after a card's sentence, as markup. */
  getDescByState(state: CardState): string {
    if (state === CardState.CAN_HELP) return '<color=#d35d5d>[点击助力]</color>';
    return state === CardState.HELPED ? '<color=#53a525>[已助力]</color>' : '';
  }

  /** The text of a refusal that the server would repeat. */
  refusalOf(card: BargainCard): string | undefined {
    return REFUSALS.find(({ state }) => this.knows(card, state))?.text;
  }

  updateNextTime(): void {
    this.netxTime = TimerMgr.time + 1000 * CutAKnifeValueConfigLO.CD_TIME_SECONDS;
    this.updateModel(CutAKnifeMsg.CUT_A_KNIFE_SEND);
  }

  /** Called after every reply to a help. */
  helpCutHandler(card: BargainCard, code: number): void {
    const state = code === 0 ? CardState.HELPED : REFUSALS.find((refusal) => refusal.code === code)?.state;
    if (state !== undefined) this.learnt.add(keyOf(card, state));
    this.updateModel(CutAKnifeMsg.CUT_A_KNIFE_HELP);
  }

  buyGoodsHandler(activityId: Id, rewards: RewardRecord[]): void {
    RewardListScene.openTips(rewards);
    ActivityModule.ins.getActivityVoById(activityId, CutAKnifeParser)?.buyGoodsHandler();
    this.updateModel(CutAKnifeMsg.CUT_A_KNIFE_BUY_GIFT);
  }

  pushUpdateSendPlayer(push: CutPush): void {
    const parser = this.curCutAKnifeParser();
    if (!parser) return;
    parser.helpCutHandler(push);
    this.updateModel(CutAKnifeMsg.CUT_A_KNIFE_HELP);
  }

  private knows(card: BargainCard, state: CardState): boolean {
    return this.learnt.has(keyOf(card, state));
  }
}

/** `BARGAIN_OVER` is said of one card, any other state of all cards of a bargain, but not of the owner's next. */
function keyOf({ id, ownerId, activityId, endTime }: BargainCard, state: CardState): string {
  return state === CardState.BARGAIN_OVER ? `${state}/${id}` : `${state}/${ownerId}/${activityId}/${endTime}`;
}
