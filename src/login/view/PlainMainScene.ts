import { type AnyClass, ClassRegistry, component } from '#engine/scene/ClassRegistry';
import { ErrorHook } from '#framework/core/ErrorHook';
import { PlayerModule } from '#model/player/PlayerModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { CurrencyMsg } from '#model/wallet/CurrencyMsg';
import { showLoginBackground } from './loginBackground';
import { PlainMainSceneH } from './PlainMainScene.h';

interface Openable {
  NX_FLAG?: string;
  openUI(): void;
}

/** Stands in for the main scene where none has been built in: the player's name and money, and every view by name. */
@component('PlainMainScene')
export class PlainMainScene extends PlainMainSceneH {
  private views: [string, Openable][] = [];

  override onInit(): void {
    this.views = [...ClassRegistry.all()]
      .filter((entry): entry is [string, AnyClass & Openable] => isOpenable(entry[1]))
      .sort(([a], [b]) => a.localeCompare(b));
    this.viewList.selectHandler = (index) => this.open(index);
  }

  override regView(): void {
    this.regViewFun(CurrencyMgr.ins, CurrencyMsg.WALL_CHANGE, this.showWallet);
  }

  override onShow(): void {
    void showLoginBackground(this.bgImg);
    this.nameTF.text = PlayerModule.ins.name;
    this.showWallet();
    this.viewList.array = this.views.map(([name]) => name);
  }

  private showWallet(): void {
    this.goldTF.text = `元宝 ${CurrencyMgr.ins.goldAll}`;
    this.copperTF.text = `铜钱 ${CurrencyMgr.ins.copper}`;
  }

  private open(index: number): void {
    const [name, view] = this.views[index] ?? [];
    try {
      view?.openUI();
    } catch (error) {
      ErrorHook.report(error, `opening ${name}`);
    }
  }
}

function isOpenable(cls: AnyClass): cls is AnyClass & Openable {
  const { NX_FLAG } = cls as unknown as Openable;
  return (NX_FLAG === 'CBaseWin' || NX_FLAG === 'CBaseScene') && cls !== PlainMainScene;
}
