import { SingletonM } from '#framework/decorators';

/** A part of a show. It calls `next` when the following one may begin. */
export type ShowStep = (next: () => void) => void;

/** The steps of the running show. All shows share the one queue, so only one runs at a time. */
@SingletonM
export class TreasureBoxAnimatinoTask {
  declare static readonly ins: TreasureBoxAnimatinoTask;
  private readonly tasks: ShowStep[] = [];
  private isRunning = false;

  /** Steps that are added while a show runs belong to it. */
  addTasks(...steps: ShowStep[]): this {
    this.tasks.push(...steps);
    return this;
  }

  /** A running show ends after its present step. */
  clearTask(): void {
    this.tasks.length = 0;
  }

  /** `onStep` gets the way on to the next step; called a second time, that does nothing. */
  runTask(onStep: (next: () => void) => void, onEnd: () => void): void {
    if (this.isRunning || this.tasks.length === 0) return;
    this.isRunning = true;
    const goOn = () => {
      const step = this.tasks.shift();
      if (!step) {
        this.isRunning = false;
        onEnd();
        return;
      }
      let isOver = false;
      const next = () => {
        if (isOver) return;
        isOver = true;
        goOn();
      };
      onStep(next);
      step(next);
    };
    goOn();
  }
}
