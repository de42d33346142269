import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import scores from '#sandbox/tables/attribute/AttrFightFormulaConfigLO';
import formulas from '#sandbox/tables/attribute/FormulaLO';
import attributes from '#sandbox/tables/attribute/PlayValuesLO';
import qualities from '#sandbox/tables/darts/DartsQualityConfigLO';
import { rows } from '#tables/core/TableWriter';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsLevelConfigLO } from '#tables/darts/DartsLevelConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { figure } from '#test/bench/figure';
import { upTo } from '#test/upTo';
import { useTables } from '#test/useTables';
import { DartsModule } from './DartsModule';

figure('a 35-fold draw among 60 hidden weapons of 200 levels, with red points and fight power', { budget: 2 }, () => {
  const ids = upTo(60);
  const fixedValue = [{ type: 'ATTACK', value: 10 }];
  const levels = ids.flatMap((baseId) =>
    upTo(200).map((level) => ({ id: baseId * 1000 + level, baseId, level, costNum: 1e9, fixedValue })),
  );
  const kinds = rows(
    DartsConfigLO,
    ids.map((id) => ({ id, quality: 1 + (id % 6) })),
  );
  const tabs = rows(
    UiSettingLO,
    ['WEAPON_SEIKO', 'WEAPON_HANDBOOK', 'WEAPON_COMPOSITE'].map((id) => ({ id })),
  );
  useTables(kinds, rows(DartsLevelConfigLO, levels), tabs, qualities, formulas, scores, attributes);
  ModuleMgr.ins.isInit = true;
  const model = DartsModule.ins;
  model.onInit({ dartsVos: ids.map((baseId) => ({ baseId, level: 100 })) });
  AttributeMgr.ins.register(AttrSourceType.DARTS, () => DartsModule.ins.getAttr());
  AttributeMgr.ins.registerEvent();
  return () => {
    for (const code of upTo(35)) {
      const contents = { baseId: code, level: 100 };
      model.writeReward({ type: code % 5 ? 'DARTS_FRAGMENT' : 'DARTS', code, amount: 1, contents });
    }
    model.checkFight(false);
    model.canUpgradeAny();
    model.combinableQualities();
  };
});
