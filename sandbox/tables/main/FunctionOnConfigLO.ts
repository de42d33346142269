import { allFunctions, iconOf } from '#sandbox/functions/allFunctions';
import { rows } from '#tables/core/TableWriter';
import { FunctionOnConfigLO } from '#tables/main/FunctionOnConfigLO';

export default rows(
  FunctionOnConfigLO,
  allFunctions
    .filter((each) => each.unlock)
    .map((each) => ({ id: each.id, version: 1, titleImg: `title_${each.title.split('|')[0]}`, showImg: iconOf(each) })),
);
