import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Asset } from '#engine/assets/Asset';
import type { AssetBundle } from '#engine/assets/AssetBundle';
import { AssetManager } from '#engine/assets/AssetManager';
import type { Done } from '#engine/assets/Downloader';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { Material } from '#engine/assets/Material';
import { Texture2D } from '#engine/assets/Texture2D';
import { OutageError } from '#engine/host/OutageError';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { readSkeleton } from '#engine/spine/readSkeleton';
import { SkeletonAtlas } from '#engine/spine/SkeletonAtlas';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { GameConfig } from '#framework/launch/GameConfig';
import { Loader } from '#framework/loader/Loader';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { rows } from '#tables/core/TableWriter';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';
import { useTables } from '#test/useTables';
import { SpineComponent } from '../spine/SpineComponent';
import type { PaperDoll } from './PaperDoll';
import { SpineChangeSprite } from './SpineChangeSprite';
import { WeaponType } from './WeaponType';

const createSkeleton = () => {
  const bones = [{ name: '' }, { name: 'body', parent: '' }, { name: 'tou', parent: 'body', y: 100 }];
  return new SkeletonData(readSkeleton({ bones }, new SkeletonAtlas('p.png\nsize: 1,1\na\nbounds:0,0,1,1'), []), []);
};
const part = { han: { x: 0, y: 0 }, li: { x: 0.5, y: 0 } };
const parts = {
  b_tou: part,
  c_tou: { li: part.li },
  z_tou: part,
  w_dao: { a: part.li },
  w_jian: { a: part.li },
  w_changbing: { a: part.li },
};

const FILES: Record<string, () => Asset> = {
  body: createSkeleton,
  plain: createSkeleton,
  hairQ: createSkeleton,
  mat: () => new Material('doll'),
  uv: () => new JsonAsset(parts),
  skin: () => new Texture2D(8, 8),
};

let isLineBroken = false;

class FileBundle implements AssetBundle {
  readonly name = 'dolls';
  readonly deps = [];
  readonly paths = Object.keys(FILES);
  releaseAll(): void {}
  load(path: string, _type: unknown, done: Done<Asset>): void {
    if (isLineBroken) {
      done(new OutageError('502'));
      return;
    }
    const asset = FILES[path]?.();
    if (asset) asset.name = path;
    done(null, asset);
  }
}

const doll = (touName: string): PaperDoll => ({
  spine: 'body',
  mat: 'mat',
  uv: 'uv',
  skin: 'skin',
  touName,
  wuqi: WeaponType.qiang,
  roleName: '',
});

function createDresser(): SpineChangeSprite {
  const node = new Node();
  const spine = node.addComponent(SpineComponent);
  const dresser = node.addComponent(SpineChangeSprite);
  dresser.faxing_Q = new Node('Q').addComponent(SpineComponent);
  dresser.faxing_H = new Node('H').addComponent(SpineComponent);
  for (const hair of [dresser.faxing_H, dresser.faxing_Q]) spine.addChild(hair);
  Director.ins.root.addChildLast(node);
  return dresser;
}

const spineOf = (dresser: SpineChangeSprite) => dresser.getComponent(SpineComponent) as SpineComponent;

beforeEach(() => {
  vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  AssetManager.addBundle(new FileBundle());
  App.loader = new Loader();
  LoaderConfig.Init([{ bundleName: 'dolls', assets: Object.keys(FILES) }], new GameConfig({}));
  useTables(rows(ZhiWawaSkinConfigLO, [{ id: 'li', spineQ: 'hairQ' }]));
});

afterEach(() => vi.restoreAllMocks());

test('dolls with the same parts share one material, and the hair follows the head', async () => {
  const [first, second] = [createDresser(), createDresser()];
  await first.load(doll('li'));
  await second.load(doll('li'));
  const spine = spineOf(first);
  expect(spine.customMaterial).toBe(spineOf(second).customMaterial);
  expect(spine.customMaterial?.getProperty('use_b_tou_index')).toEqual({ x: 0.5, y: 0 });
  expect(spine.sockets[0]?.path).toBe('<Unamed>/body/tou');
  spine.updatePose();
  expect([first.faxing_Q?.y, first.faxing_H?.y, first.faxing_H?.visible]).toEqual([100, 100, false]);
});

test('if a layer lacks a head, the first one of the table is used', async () => {
  const dresser = createDresser();
  await dresser.load(doll('han'));
  expect([dresser.tou_name, dresser.isInitEnd]).toEqual(['han', true]);
  await dresser.load({ ...doll('nobody'), spine: 'plain' });
  expect(dresser.tou_name).toBe('han');
  expect(App.log.warn).toHaveBeenCalledWith('SpineChangeModel: UV找不到对应的头');
});

test('the last request counts, and assets that are no longer shown are given back', async () => {
  const dresser = createDresser();
  const skinCount = () => App.loader.get('skin', Texture2D)?.refCount;
  const slow = dresser.load(doll('li'));
  await dresser.load('plain');
  await slow;
  expect([dresser.isZhiWawa, spineOf(dresser).customMaterial, skinCount()]).toEqual([false, null, 1]);
  await dresser.load(doll('li'));
  expect([dresser.compare(doll('li')), skinCount()]).toEqual([true, 2]);
  await dresser.load('plain');
  expect([spineOf(dresser).spineUrl, spineOf(dresser).customMaterial, skinCount()]).toEqual(['plain', null, 1]);
});

test('a doll that a bad line keeps away is fully dressed when it arrives', async () => {
  const dresser = createDresser();
  isLineBroken = true;
  const loaded = dresser.load(doll('li'));
  await new Promise((resolve) => setTimeout(resolve));
  isLineBroken = false;
  expect([spineOf(dresser).isReady, dresser.isInitEnd]).toEqual([false, false]);
  App.timer.step(1100);
  await loaded;
  expect([spineOf(dresser).isReady, spineOf(dresser).customMaterial !== null]).toEqual([true, true]);
});

test.each([
  [WeaponType.quan, 'idle_kongshou', 'run_kongshou'],
  [WeaponType.gun, 'idle_changbing', 'run_changbing'],
  [WeaponType.qiang, 'idle_changbing', 'run_changbing'],
  [undefined, 'idle_dao', 'run_dao'],
])('with the weapon %s it stands as %s and runs as %s', (weapon, idle, run) => {
  const dresser = createDresser();
  expect([dresser.getZhiwawaIdleActionName(weapon), dresser.getZhiwawaRunActionName(weapon)]).toEqual([idle, run]);
});
