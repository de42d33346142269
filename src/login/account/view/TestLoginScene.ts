import { pageGlobals } from '#engine/host/HostPage';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { resolveChannel } from '#framework/launch/ChannelConfig';
import { SdkFacade } from '../../channel/SdkFacade';
import { LoginModel } from '../../servers/LoginModel';
import { showLoginBackground } from '../../view/loginBackground';
import { TestLoginSceneH } from './TestLoginScene.h';

const ACCOUNTS_KEY = 'xw_uids';
const MOST_ACCOUNTS = 10;
const NO_OPERATOR = '0';

/** Lets a tester log in with any account and server, in place of the channel's own login. */
@component('TestLoginScene')
export class TestLoginScene extends TestLoginSceneH {
  override onInit(): void {
    this.addClick(this.okBtn, this.enter);
  }

  override onShow(): void {
    void showLoginBackground(this.bgImg);
    this.gameIdTP.text = App.storage.get('gameIdTP', 'default', false) ?? '';
    this.ttsIdTF.text = App.storage.get('ttsIdTF', NO_OPERATOR, false) ?? '';
    // A new device gets an account of its own.
    this.uidTP.text = App.storage.get('uidTP', `U${String(hostSources.now()).slice(3)}`, false) ?? '';
    this.serverIdTF.text = App.storage.get('serverIdTF', 'null', false) ?? '';
  }

  private enter(): void {
    App.log.login('进入游戏');
    const account = this.uidTP.text.trim();
    const gameId = this.gameIdTP.text.trim();
    if (!account || !gameId) return;
    if (!resolveChannel(App.config.channelData ?? {}, gameId)) {
      App.tips.toast(`没有游戏ID为“${gameId}”的渠道`);
      return;
    }
    App.config.gameid = gameId;
    App.config.setChanelConfig(App.config.channelData);
    rememberAccount(account);
    SdkFacade.init();
    const operator = Number.parseInt(this.ttsIdTF.text, 10);
    if (this.ttsIdTF.text !== NO_OPERATOR && SdkFacade.channelObj && !Number.isNaN(operator)) {
      SdkFacade.channelObj.agent = String(operator);
    }
    const serverId = Number.parseInt(this.serverIdTF.text, 10);
    if (!Number.isNaN(serverId)) pageGlobals.loginDebugServerId = serverId;
    SdkFacade.operationConfigVo.uid = account;
    for (const key of ['gameIdTP', 'ttsIdTF', 'uidTP', 'serverIdTF'] as const)
      App.storage.set(key, this[key].text, false);
    LoginModel.ins.sdkLogin();
    this.closeSelf();
  }
}

/** The accounts of this device, the last one first. */
export function rememberAccount(account: string): void {
  const known = App.storage.getJson<string[]>(ACCOUNTS_KEY, [], false);
  if (!known.includes(account)) App.log.login(`储存Uid:${account}`);
  const accounts = [account, ...known.filter((each) => each !== account)].slice(0, MOST_ACCOUNTS);
  App.storage.set(ACCOUNTS_KEY, accounts, false);
}
