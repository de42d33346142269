import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { RichManFacade } from './RichManFacade';
import { RichManModule } from './RichManModule';
import type { RichManParser } from './RichManParser';
import type { DiceAmount } from './records';

/** What the player does on a dice board. A reply goes to the activity that it was asked for. */
@SingletonM
export class RichManNetCmd extends RichManFacade {
  declare static readonly ins: RichManNetCmd;

  getInfo(activityId: number): void {
    this.netGetInfo(activityId, (board) => board && RichManModule.ins.setBoard(activityId, board));
  }

  throwDice(parser: RichManParser, amount: DiceAmount): void {
    this.netThrowDice(parser.activityId, amount, (result) => result && parser.throwDiceHandler(result, amount));
  }

  /** Opens every box that has been reached. */
  draw(parser: RichManParser): void {
    this.netDraw(parser.activityId, null, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      // The server also opens the boxes that a throw before this request has reached.
      parser.onBoxesDrawn(parser.boxes.dueIds);
    });
  }

  /** Takes the reward of a lap, or buys its gift with what the player owns. */
  drawFund(parser: RichManParser, fundId: number, isFree: boolean): void {
    this.netDrawFund(parser.activityId, fundId, isFree, ({ rewards }) => {
      RewardListScene.openTips(rewards);
      parser.onLapDrawn(fundId, isFree);
    });
  }

  /** Fights the bandit on the figure's cell. */
  attack(activityId: number): void {
    this.netAttack(activityId, (reply) => reply && BattleRoomMgr.ins.enter(reply.battleInitInfo));
  }

  ignore(activityId: number): void {
    this.netIgnore(activityId, (rewards) => RewardModel.ins.writeIn(rewards, RewardWriteMode.POP));
  }
}
