import { expect, test, vi } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { Node } from '#engine/scene/Node';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { NXImage } from '#ui/widgets/NXImage';
import { BattleMapLayer } from './BattleMapLayer';
import { BattleMapLayerType } from './BattleMapLayerType';

test.each([
  ['stands in the world until the camera is too far', { speed: 0 }, [1500], 0],
  ['then jumps by one round of its pictures', { speed: 0 }, [1500, 1512], 2250],
  ['jumps back', { speed: 0 }, [-1501], -2250],
  ['catches up with a camera that was put far away', { speed: 0 }, [9100], 9000],
  ['keeps its pace after a jump', { speed: 0.5 }, [3002, 3102], 3801],
  ['goes with the camera', { speed: 1 }, [5000], 5000],
  ['can be frozen', { speed: 1, maxWidth: 0 }, [5000], 0],
])('a layer %s', (_what, members, cameraXs, x) => {
  const layer = Object.assign(new Node().addComponent(BattleMapLayer), members);
  for (const cameraX of cameraXs) layer.updatePosition(cameraX);
  expect(layer.x).toBe(x);
});

test('on a wide screen a layer jumps before its end is visible', () => {
  GameScreen.setWindow(768, 1024);
  GameScreen.setDesign(720, 1280, 'fixed-height');
  const layer = new Node().addComponent(BattleMapLayer);
  layer.updatePosition(1400);
  expect(layer.x).toBe(2250);
});

test('a tile gets its picture before the camera reaches it, but not at once', () => {
  vi.spyOn(LoaderConfig, 'hasAsset').mockReturnValue(true);
  const skins = vi.spyOn(NXImage.prototype, 'skin', 'set').mockReturnValue();
  const layer = new Node().addComponent(BattleMapLayer);
  const shownBy = (act: () => void) => {
    skins.mockClear();
    act();
    return skins.mock.calls.flatMap(([name]) => name || []);
  };
  expect(shownBy(() => layer.changeMap('zhulin', BattleMapLayerType.BG))).toEqual(['zhulin_bg1', 'zhulin_bg2']);
  expect(shownBy(() => layer.updatePosition(10))).toEqual([]);
  expect(shownBy(() => layer.updatePosition(300))).toEqual(['zhulin_bg3']);
  vi.restoreAllMocks();
});
