import { PushNetCmd, SingletonM } from '#framework/decorators';
import { TreasureBoxModuleIdx as Idx } from '#net/protocol/TreasureBoxModuleIdx';
import { TreasureBoxFacade } from './TreasureBoxFacade';
import { TreasureBoxModule } from './TreasureBoxModule';

@SingletonM
export class TreasureBoxNetCmd extends TreasureBoxFacade {
  declare static readonly ins: TreasureBoxNetCmd;

  /** Boxes are on their way to be opened. */
  get isOpening(): boolean {
    return this.openLock.isLocked;
  }

  openBox(boxId: number, amount: number): void {
    this.netOpenBox(boxId, amount, (opened) => TreasureBoxModule.ins.onOpenBox(opened));
  }

  exchangeBox(): void {
    this.netExchangeBox((exchanged) => TreasureBoxModule.ins.onExchangeBox(exchanged));
  }

  /** Takes as many boxes as the score pays for. */
  oneKeyExchangeBox(): void {
    this.netOneKeyExchangeBox((exchanged) => TreasureBoxModule.ins.onExchangeBox(exchanged));
  }

  /** Older servers send it; it concerns nothing that is shown. */
  @PushNetCmd(Idx.PUSH_UP_LV_END_TIME)
  pushPushUpLvEndTime(): void {}
}
