import { Enum } from '#framework/core/Enum';

/** The ranks of a guild, the highest first. */
export class CorpsJobType extends Enum {
  static readonly CHIEF = new CorpsJobType('CHIEF', 0);
  static readonly VICE_CHIEF = new CorpsJobType('VICE_CHIEF', 1);
  static readonly ELDERS = new CorpsJobType('ELDERS', 2);
  static readonly ELITIST = new CorpsJobType('ELITIST', 3);
  static readonly MEMBER = new CorpsJobType('MEMBER', 4);
}
