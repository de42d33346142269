import { EvilValleyScene } from '#features/evilValley/view/EvilValleyScene';
import { MysticGiftNetCmd } from '#features/gifts/mystic/MysticGiftNetCmd';
import { App } from '#framework/App';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { MainUIMgr } from '#framework/MainUIMgr';
import { onReset } from '#framework/modules/singletons';
import { SdkFacade } from '#login/channel/SdkFacade';
import { LoginModel } from '#login/servers/LoginModel';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { LayerType } from '#ui/layers/LayerType';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DebugWin } from '../view/DebugWin';

const TABLE_PORT = 3303;
let isReloading = false;
onReset(() => {
  isReloading = false;
});

/** Guides, functions and the intranet's battle server. */
export const worldCommands = {
  closeGuide: () => GuideMgr.ins.debugCloseClear(),
  /** Only the local stand-in for a mini-game host answers it. */
  addFavorite: () => SdkFacade.favorite(),

  triggerMysticGift(condition: string): void {
    DebugWin.closeUI();
    MysticGiftNetCmd.ins.triggerClientGift(condition);
  },

  petDungeon(): void {
    if (MainUIMgr.CLS) MainUIMgr.ins.openFun('PET_DUNGEON');
    else App.tips.toast('还没有主界面，无法打开');
  },
  openEvilValleyScene: () => EvilValleyScene.openUI(),

  /** "id", or "id/1" to mark the guide as completed. */
  debug_Guide(text: string): void {
    const [id = '', done] = text.split('/');
    const setting = GuideSettingLO.get(id);
    if (setting) GuideMgr.ins.check(setting, !!done);
    else App.tips.toast(`没有指引${id}`);
  },

  /** A guide that the player has asked for gives way to no other, so the main one is dropped first. */
  debug_StepGuide(id: string): void {
    GuideMgr.ins.clearCurrGuide();
    DebugWin.closeUI();
    GuideTriggerMgr.ins.check(id);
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
