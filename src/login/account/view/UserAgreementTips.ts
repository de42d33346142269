import { TextAsset } from '#engine/assets/TextAsset';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { HttpHelper } from '#framework/loader/HttpHelper';
import { Look } from '#ui/layout/look';
import { ExtraLongText } from '#ui/text/ExtraLongText';
import { SdkFacade } from '../../channel/SdkFacade';
import { UserAgreementTipsH } from './UserAgreementTips.h';

export const UserAgreementType = { USER_XIEYI: 0, USER_YINSI: 1, USER_AGETIP: 2 } as const;
export type UserAgreementType = (typeof UserAgreementType)[keyof typeof UserAgreementType];

/** The text is loaded after the window has arrived, so that the movement doesn't stutter. */
const LOAD_AFTER_MS = 400;
/** How long to wait for the channel's own address. After that the text among the game's files is shown. */
const ADDRESS_MS = 5000;

/** The texts by kind, once fetched. */
const texts = new Map<UserAgreementType, string>();

/** A long legal text: user agreement, privacy policy or the tip about the player's age. */
@component('UserAgreementTips')
export class UserAgreementTips extends UserAgreementTipsH {
  private _type: UserAgreementType = UserAgreementType.USER_XIEYI;

  private longText!: ExtraLongText;

  static override openUI(kind: UserAgreementType, title = '用户协议'): void {
    super.openUI(kind, title);
  }

  /** Opens nothing when the channel has no such text. */
  static openUIView(kind: UserAgreementType, title = '用户协议'): void {
    if (SdkFacade.channelObj?.userUrl?.[kind]) UserAgreementTips.openUI(kind, title);
  }

  override onInit(): void {
    this.longText = this.textBox.addComponent(ExtraLongText);
    this.longText.color = Look.ink;
  }

  override onRefresh(kind: UserAgreementType, title: string): void {
    this._type = kind;
    this.nameTxt.text = title;
    this.showText('加载中...');
    this.timer.once(LOAD_AFTER_MS, this, this.load);
  }

  private async load(): Promise<void> {
    const kind = this._type;
    const text = texts.get(kind) ?? (await fetchText(kind));
    if (text) texts.set(kind, text);
    // Meanwhile the player may have opened another text.
    if (kind === this._type && this.isValid) this.showText(text ?? '没能载入，请检查网络后重新打开');
  }

  private showText(text: string): void {
    this.longText.loadText(text);
    this.textPanel.scrollToTop();
  }
}

/** The text; empty when the channel has none of this kind, null when it could not be loaded. */
async function fetchText(kind: UserAgreementType): Promise<string | null> {
  const channel = SdkFacade.channelObj;
  const address = channel?.userHttpUrl?.[kind];
  if (address) {
    const text = await HttpHelper.http(address, { trytimes: 1, timeoutMs: ADDRESS_MS });
    if (typeof text === 'string') return text;
    App.log.login('请求sdk资质信息失败，错误信息：没有回应，显示配置的');
  }
  const file = channel?.userUrl?.[kind];
  if (file && PlatformInfo.PREVIEW) return (await App.loader.loadOne(file, TextAsset))?.imlp() ?? null;
  const path = file && App.config.getDataFilePath(file, 'txt');
  if (!path) return address ? null : '';
  const asset = await App.loader.loadRemote(path);
  return asset instanceof TextAsset ? asset.text : null;
}
