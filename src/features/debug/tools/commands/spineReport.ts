import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';

const BUNDLE = 'spineAB_Spine';
/** Every figure should be able to do what this one does. */
const REFERENCE = 'P_heshang';
const DOLLS = [1, 3, 5, 6, 8].map((set) => `M_zhuangbei${set}_T`);
const NONE = '<None>';
const USUAL_OF_COMPANIONS = [NONE, 'log_off', 'log_on', 'idle', 'walk', 'run', 'attack'];
const USUAL_OF_DOLLS = [
  ...[NONE, 'qinggong2', 'log_on', 'idle_kongshou2', 'idle_jian2', 'idle_dao2', 'idle_changbing2'],
  ...['exit', 'enter', 'fish_idle', 'fish_shougang', 'fish_shuaigang'],
];

/** Animations that figures have too many or too few of, in the log. */
export const spineCommands = {
  async checkHuobanSpine(): Promise<void> {
    const reference = await animationsOf(REFERENCE);
    for (const path of pathsIn('Model/伙伴')) {
      const extra = without(await animationsOf(path), reference, USUAL_OF_COMPANIONS);
      App.log.log(`侠客有，和尚没有的动作->${shortPath(path)}:${extra}`);
    }
    for (const path of pathsIn('Model/主角')) {
      const own = await animationsOf(path);
      App.log.log(`与和尚动作不一致->${shortPath(path)}:${without(own, reference, [NONE])}`);
      for (const missing of without(reference, own)) App.log.log(`和尚有 ${shortPath(path)}没有的动作：${missing}`);
    }
    for (const doll of DOLLS) {
      const own = await animationsOf(doll);
      for (const missing of without(reference, own, USUAL_OF_DOLLS)) {
        App.log.log(`和尚有,纸娃娃${doll}没有：${missing}`);
      }
      App.log.log(`与和尚动作不一致->纸娃娃${doll}:${without(own, reference, USUAL_OF_DOLLS)}`);
    }
    App.tips.toast('动作报告见日志');
  },
};

async function animationsOf(nameOrPath: string): Promise<string[]> {
  const skeleton = (await App.loader.loadOne(nameOrPath, SkeletonData))?.imlp();
  if (!skeleton) return [];
  App.loader.releaseAsset(skeleton);
  return [...skeleton.animationNames];
}

function pathsIn(folder: string): string[] {
  return (LoaderConfig.getABAssetPaths(BUNDLE) ?? []).filter((path) => path.replace('./', '').startsWith(folder));
}

function without(names: readonly string[], ...others: (readonly string[])[]): string[] {
  return names.filter((name) => !others.some((other) => other.includes(name)));
}

function shortPath(path: string): string {
  return path.split('/').slice(-2).join('/');
}
