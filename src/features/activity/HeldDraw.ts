import { onReset } from '#framework/modules/singletons';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { SelectCheckItem } from '#ui/widgets/SelectCheckItem';

const playing = new Set<unknown>();
onReset(() => playing.clear());

export const isDrawPlaying = () => playing.size > 0;

/** The window that plays draws. */
export interface DrawStage<Result> {
  /** Calls `reveal` of the draw when it has played. */
  playDraw(result: Result): void;
  /** The rewards are being shown, also those of a draw that was skipped. */
  onDrawShown(): void;
}

/**
 * A draw from its reply until its rewards are shown; up to the reply the request's lock keeps taps back. Without
 * a stage, or for a player who skips, the rewards are shown at once.
 */
export class HeldDraw<Result extends { rewards?: RewardRecord[] }> {
  private stage: DrawStage<Result> | undefined;
  private pending: Result | undefined;

  /** `skipKey` is the client value that remembers the switch; without it draws can't be skipped. */
  constructor(private readonly skipKey = '') {}

  get isPlaying(): boolean {
    return !!this.pending;
  }

  get isSkipping(): boolean {
    return this.skipKey !== '' && !!ClientDataModule.ins.getValue(this.skipKey);
  }

  /** Lets a check box show and change whether draws are skipped. */
  useSwitch(box: SelectCheckItem): void {
    box.isDefault = this.isSkipping;
    box.setHandler(this, (isOn) => ClientDataModule.ins.setValue(this.skipKey, isOn));
  }

  enter(stage: DrawStage<Result>): void {
    this.stage = stage;
  }

  /** The window closes: the rewards of the draw that it was playing are shown now. */
  leave(): void {
    this.stage = undefined;
    this.reveal();
  }

  receive(result: Result): void {
    this.reveal();
    this.pending = result;
    playing.add(this);
    if (this.stage && !this.isSkipping) this.stage.playDraw(result);
    else this.reveal();
  }

  reveal(): void {
    const { pending } = this;
    if (!pending) return;
    this.pending = undefined;
    playing.delete(this);
    RewardModel.ins.writeIn(pending.rewards, RewardWriteMode.TIPS);
    this.stage?.onDrawShown();
  }
}
