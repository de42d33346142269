import { Enum } from '#framework/core/Enum';

/** The server's state of a task event. Records have the name. */
export class TaskEventState extends Enum {
  static readonly RUNNING = new TaskEventState('RUNNING', 0);
  static readonly FINISH = new TaskEventState('FINISH', 1);
}
