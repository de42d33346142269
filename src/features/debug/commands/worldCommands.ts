import { App } from '#framework/App';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { MainUIMgr } from '#framework/MainUIMgr';
import { onReset } from '#framework/singletons';
import { LoginModel } from '#login/servers/LoginModel';
import { openView } from '#model/openView';
import { GuideSettingLO } from '#tables/GuideSettingLO';
import { LayerType } from '#ui/layers/LayerType';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DebugWin } from '../view/DebugWin';
import { needed } from './needed';

interface Guides {
  check(setting: unknown, isCompleted: boolean): void;
  clearCurrGuide(): void;
  debugCloseClear(): void;
}

const guides = () => needed<Guides>('GuideMgr');
const TABLE_PORT = 3303;
let isReloading = false;
onReset(() => {
  isReloading = false;
});

/** Guides, functions and the intranet's battle server. */
export const worldCommands = {
  closeGuide: () => guides()?.debugCloseClear(),
  petDungeon(): void {
    if (MainUIMgr.CLS) MainUIMgr.ins.openFun('PET_DUNGEON');
    else App.tips.toast('还没有主界面，无法打开');
  },
  openEvilValleyScene(): void {
    if (!openView('EvilValleyScene')) App.tips.toast('还没有恶人谷');
  },

  /** "id", or "id/1" to mark the guide as completed. */
  debug_Guide(text: string): void {
    const [id = '', done] = text.split('/');
    const setting = GuideSettingLO.get(id);
    if (setting) guides()?.check(setting, !!done);
    else App.tips.toast(`没有指引${id}`);
  },

  /** A guide that the player has asked for gives way to no other, so the main one is dropped first. */
  debug_StepGuide(id: string): void {
    guides()?.clearCurrGuide();
    DebugWin.closeUI();
    needed<{ check(id: string): void }>('GuideTriggerMgr')?.check(id);
  },

  /** The battle server reads its tables again. */
  async battleReload(): Promise<void> {
    const host = App.config.gameConfig?.tableServiceHost;
    if (isReloading) App.tips.toast('等待导表...');
    else if (!host || !LoginModel.ins.selectServer?.address?.includes('192.168.')) App.tips.toast('内网才能导表');
    else {
      isReloading = true;
      const options = { trytimes: 1, responseType: 'json' } as const;
      const answer = await HttpHelper.http(`http://${host}:${TABLE_PORT}/UpdateXlsx`, options);
      isReloading = false;
      if (answer === null) App.tips.toast('战斗服更表失败');
      else ConfirmWin.openTips('战斗服更表-完成', null, LayerType.TOP);
    }
  },
};
