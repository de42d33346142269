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

/** Fetches ahead of time what a battle will show. */
export class LoadEnterBattleResTask {
  /** Settles when the landscape is there; figures and then effects follow in the background. */
  static async preload({ type, attackerVo, defendVo }: BattleInitInfo): Promise<void> {
    await Promise.all([fetchAll([COVER]), BattleMap.preloadLoadMap(BattleConfigLO.get(type)?.bgImg || DEFAULT_MAP)]);
    const units = [...(attackerVo.units ?? []), ...(defendVo.units ?? [])];
    const arts = units.flatMap((unit) => unit.battleMAInfoVos ?? []);
    void fetchAll(units.flatMap(figureFilesOf)).then(() => fetchAll(arts.flatMap(effectFilesOf)));
  }

  /** For a battle that is on already: one effect after the other, so that none of its frames waits for them. */
  static async preloadEffects(arts: readonly BattleMAInfoVo[]): Promise<void> {
    for (const name of new Set(arts.flatMap(effectFilesOf))) await fetchAll([name]);
  }
}

async function fetchAll(names: readonly (string | undefined)[]): Promise<void> {
  await App.loader.preload([...new Set(names)].flatMap((name) => (name && LoaderConfig.hasAsset(name) ? name : [])));
}

function figureFilesOf({ unitModelInfo }: BattleUnitVo): (string | undefined)[] {
  const doll = PaperDollInfo.getInfo(unitModelInfo.model);
  if (!doll) return [skinOf(unitModelInfo)?.URL];
  const head = ZhiWawaSkinConfigLO.getMultiOne(['head'], [doll.touName]);
  return [doll.spine, doll.mat, doll.uv, doll.skin, head?.spineH, head?.spineQ];
}

function effectFilesOf({ skillIds = [], campId, campLevel }: BattleMAInfoVo): string[] {
  return skillIds.flatMap((skillId) => {
    const lookId = HSkillConfigLO.get(skillId)?.getSkillEffectId(campId, campLevel);
    const look = lookId ? SkillEditorConfig.ins.getSkillCfg(lookId, false) : undefined;
    return [look?.effect_sing, look?.effect_release, look?.effect_Effect]
      .flatMap((list) => list ?? [])
      .map(({ res }) => res);
  });
}
