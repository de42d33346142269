import { Asset } from '#engine/assets/Asset';
import { component } from '#engine/scene/ClassRegistry';
import { Director } from '#engine/scene/Director';
import { UpdateList } from '#engine/scene/UpdateList';
import { App } from '#framework/App';
import { figure } from '#test/bench/figure';
import { nodesIn } from '#test/nodesIn';
import { frames, ms, startGui } from '#test/startGui';
import { CBaseView } from '../base/CBaseView';
import { CBaseWin } from '../base/CBaseWin';
import { bind } from '../layout/bind';
import { button, column, image, label, list, row, title } from '../layout/pieces';

const RowItemH = bind(
  CBaseView,
  {
    iconImg: image('item_sword', { w: 88, h: 88 }),
    textBox: column({ grow: true }, { nameTF: label('', { fill: true }), infoTF: label('', { fill: true, size: 20 }) }),
    useBtn: button('使用', { w: 128 }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 128 },
);

@component('BenchRowItem')
class RowItem extends RowItemH {
  setData(name: string): void {
    this.nameTF.text = name;
    this.infoTF.text = `${name}，削铁如泥`;
  }
}

const BenchWinH = bind(CBaseWin, {
  titleTF: title('背包'),
  itemList: list(() => RowItem, { h: 640 }),
  bottomBox: row({ gap: 24 }, { sortBtn: button('整理'), sellBtn: button('出售', { main: true }) }),
});

@component('BenchWin')
class BenchWin extends BenchWinH {
  override onShow(): void {
    this.itemList.array = Array.from({ length: 200 }, (_, i) => `第${i + 1}把剑`);
  }
}

const close = () => {
  BenchWin.closeUI();
  ms(200);
};

figure('a window with a list, opened again', { budget: 4 }, () => {
  startGui();
  return () => {
    const start = performance.now();
    BenchWin.openUI();
    frames(2);
    const passed = performance.now() - start;
    ms(400);
    close();
    return passed;
  };
});

const living = () => nodesIn(Director.ins.root) + App.timer._handlers.length + UpdateList.size + Asset.loaded.size;

figure('nodes, timers and assets left by 100 windows', { budget: 0, unit: 'left' }, () => {
  startGui();
  const openAndClose = () => {
    BenchWin.openUI();
    ms(400);
    close();
  };
  openAndClose();
  return () => {
    const before = living();
    for (let i = 0; i < 100; i++) openAndClose();
    return living() - before;
  };
});
