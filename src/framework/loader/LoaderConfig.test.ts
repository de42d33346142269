import { expect, test } from 'vitest';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { GameConfig } from '../launch/GameConfig';
import { LoaderConfig } from './LoaderConfig';

test('a bundle’s tree gives names and paths, and both find the bundle', () => {
  const assets = { ui: { icons: ['@coin', '$bg', 'readme'] } };
  LoaderConfig.Init([{ bundleName: 'main', assets }], new GameConfig({ maxConcurrency: 0 }));
  expect(LoaderConfig.getABAssetPaths('main')).toEqual([
    'ui/icons/coin/spriteFrame',
    'ui/icons/bg/texture',
    'ui/icons/readme',
  ]);
  expect(LoaderConfig.getAssetBelongToAB('coin')).toBe('main');
  expect(LoaderConfig.getAssetBelongToAB('ui/icons/coin/spriteFrame')).toBe('main');
  expect([LoaderConfig.hasAsset('nothing'), LoaderConfig.maxConcurrency]).toEqual([false, 7]);
});

test('a name that no bundle lists belongs to the bundle that can draw any name', () => {
  LoaderConfig.Init([{ bundleName: 'art', assets: ['*'] }], new GameConfig({}));
  expect(LoaderConfig.getAssetConfig('img_sword', SpriteFrame)?.path).toBe('img_sword/spriteFrame');
  expect(LoaderConfig.hasAsset('img_sword')).toBe(false);
});
