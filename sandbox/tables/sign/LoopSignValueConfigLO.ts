import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { rows } from '#tables/core/TableWriter';
import { LoopSignValueConfigLO } from '#tables/sign/LoopSignValueConfigLO';

export default rows(LoopSignValueConfigLO, [{ id: 'CONDITION_ID', content: openingConditionOf('LOOP_SIGN') }]);
