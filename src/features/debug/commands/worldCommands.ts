import { App } from '#framework/App';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { MainUIMgr } from '#framework/MainUIMgr';
import { LoginModel } from '#login/servers/LoginModel';
import { lateModel } from '#model/lateModel';
import { openView } from '#model/openView';
import { GuideSettingLO } from '#tables/GuideSettingLO';
import { LayerType } from '#ui/layers/LayerType';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DebugWin } from '../view/DebugWin';

interface Guides {
  check(setting: unknown, isCompleted: boolean): void;
  clearCurrGuide(): void;
  debugCloseClear(): void;
  startStepGuide(id: string): void;
}

const guides = () => lateModel<Guides>('GuideMgr');
const TABLE_PORT = 3303;
let isReloading = false;

/** Guides, functions and the intranet's battle server. */
export const worldCommands = {
  closeGuide: () => guides()?.debugCloseClear?.(),
  petDungeon: () => (MainUIMgr.CLS ? MainUIMgr.ins.openFun('PET_DUNGEON') : undefined),
  openEvilValleyScene: () => openView('EvilValleyScene'),

  /** "id", or "id/1" to mark the guide as completed. */
  debug_Guide(text: string): void {
    const [id = '', done] = text.split('/');
    const setting = GuideSettingLO.get(id);
    if (setting) guides()?.check?.(setting, !!done);
  },

  debug_StepGuide(id: string): void {
    guides()?.clearCurrGuide?.();
    DebugWin.closeUI();
    guides()?.startStepGuide?.(id);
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
