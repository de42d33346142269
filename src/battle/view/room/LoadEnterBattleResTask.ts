import type { Asset } from '#engine/assets/Asset';
import type { AnyClass } from '#engine/scene/ClassRegistry';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { PaperDollInfo } from '#model/player/PaperDollInfo';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';
import type { BattleInitInfo, BattleMAInfoVo, BattleUnitVo } from '../../sim/data/BattleInitInfo';
import { SkillEditorConfig } from '../../sim/data/SkillEditorConfig';
import { BattleMap } from '../map/BattleMap';
import { skinOf } from '../round/fillUnitData';
import { DEFAULT_MAP } from './InitBattleLayerTask';

const COVER = 'zhuanchang_1';

type Names = readonly (string | undefined)[];

/** Loads the pictures of a battle in advance. */
export class LoadEnterBattleResTask {
  /** Settles when the landscape has loaded. Figures and then effects are loaded in the background. */
  static async preload({ type, attackerVo, defendVo }: BattleInitInfo): Promise<void> {
    await Promise.all([
      fetchSkeletons([COVER]),
      BattleMap.preloadLoadMap(BattleConfigLO.get(type)?.bgImg || DEFAULT_MAP),
    ]);
    const units = [...(attackerVo.units ?? []), ...(defendVo.units ?? [])];
    const arts = units.flatMap((unit) => unit.battleMAInfoVos ?? []);
    const figures = [fetchSkeletons(units.flatMap(skeletonsOf)), fetchKnown(units.flatMap(dollFilesOf))];
    void Promise.all(figures).then(() => fetchSkeletons(arts.flatMap(effectsOf)));
  }

  /** For a running battle. Loads the effects one after the other, so that no frame is delayed. */
  static async preloadEffects(arts: readonly BattleMAInfoVo[]): Promise<void> {
    for (const name of new Set(arts.flatMap(effectsOf))) await fetchSkeletons([name]);
  }
}

const fetchSkeletons = (names: Names) => fetchKnown(names, SkeletonData);

/** Ignores files that no bundle contains. */
async function fetchKnown(names: Names, type?: AnyClass<Asset>): Promise<void> {
  const known = [...new Set(names)].flatMap((name) => (name && LoaderConfig.hasAsset(name, type) ? name : []));
  await App.loader.preload(known, type);
}

function skeletonsOf({ unitModelInfo }: BattleUnitVo): Names {
  const doll = PaperDollInfo.getInfo(unitModelInfo.model);
  if (!doll) return [skinOf(unitModelInfo)?.URL];
  const head = ZhiWawaSkinConfigLO.get(doll.touName);
  return [doll.spine, head?.spineH, head?.spineQ];
}

/** The files for the clothes of a paper doll. */
function dollFilesOf({ unitModelInfo }: BattleUnitVo): Names {
  const doll = PaperDollInfo.getInfo(unitModelInfo.model);
  return doll ? [doll.mat, doll.uv, doll.skin] : [];
}

function effectsOf({ skillIds = [], campId, campLevel }: BattleMAInfoVo): Names {
  return skillIds.flatMap((skillId) => {
    const lookId = HSkillConfigLO.get(skillId)?.getSkillEffectId(campId, campLevel);
    const look = lookId ? SkillEditorConfig.ins.getSkillCfg(lookId, false) : undefined;
    return [look?.effect_sing, look?.effect_release, look?.effect_Effect]
      .flatMap((list) => list ?? [])
      .map(({ res }) => res);
  });
}
