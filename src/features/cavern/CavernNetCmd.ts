import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CavernEventType } from './CavernEventType';
import { CavernFacade } from './CavernFacade';
import { CavernModule } from './CavernModule';
import type { Cell } from './path/Cell';
import type { BlessingChoice } from './records';

@SingletonM
export class CavernNetCmd extends CavernFacade {
  declare static readonly ins: CavernNetCmd;

  async getInfo(): Promise<void> {
    const reply = await this.netGetInfo.ask();
    if (reply) CavernModule.ins.onInit(reply.content);
  }

  async enterGame(): Promise<void> {
    if (await this.netEnterGame.ask()) await this.getInfo();
  }

  /** False after a refusal. */
  async move(points: string[], targetPoint: Cell | null): Promise<boolean> {
    const reply = await this.netMove.ask(points, targetPoint);
    if (reply) CavernModule.ins.updateCellState(reply.content.cellsStatus);
    return !!reply;
  }

  /** Opens, drinks, burns or fights what stands on the cell. */
  choice(point: Cell, param = '', onDone?: () => void): void {
    this.netChoice(point, param, (content) => {
      CavernModule.ins.finishEvent(point, content);
      onDone?.();
    });
  }

  bless(point: Cell, index: number, onDone: () => void): void {
    const choice: BlessingChoice = { index, type: CavernEventType.BLESS };
    this.choice(point, JSON.stringify(choice), onDone);
  }

  enterNext(portal: Cell, onRefused: () => void): void {
    const leave = () => {
      CavernModule.ins.isFloorLeft = true;
      void this.getInfo();
    };
    this.netEnterNext(portal, leave, onRefused);
  }

  drawAdvertisement(): void {
    this.netDrawAdvertisement((rewards) => RewardModel.ins.writeIn(rewards, RewardWriteMode.POP));
  }
}
