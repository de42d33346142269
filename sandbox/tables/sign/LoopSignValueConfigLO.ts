import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { values } from '#tables/core/TableWriter';
import { LoopSignValueConfigLO } from '#tables/sign/LoopSignValueConfigLO';

export default values(LoopSignValueConfigLO, { CONDITION_ID: openingConditionOf('LOOP_SIGN') });
