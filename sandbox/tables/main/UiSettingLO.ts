import { allFunctions, childrenOf, iconOf, sortOf } from '#sandbox/functions/allFunctions';
import { conditionOf } from '#sandbox/functions/ui';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';

const MONEY = ['0_0_true', '0_1_true'];

export default rows(
  UiSettingLO,
  allFunctions.map((each) => ({
    id: each.id,
    type: each.type,
    conditionID: conditionOf(each),
    sort: sortOf(each),
    title: each.title,
    storageBoxData: childrenOf(each),
    effectUrl: each.effectUrl,
    titlePath: `title_${each.title.split('|')[0]},poster_${each.emblem ?? each.id.toLowerCase()}`,
    iconPath: iconOf(each),
    gainIcon: iconOf(each),
    linkRedPointID: each.linkRedPointID,
    currencyTypes: each.currencyTypes ?? MONEY,
  })),
);
