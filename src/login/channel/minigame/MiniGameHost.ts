import { pageGlobals } from '#engine/host/HostPage';

export interface LaunchOptions {
  scene?: number;
  query?: Record<string, string | undefined>;
  sidebarIsExist?: boolean;
  openBySidebar?: boolean;
  [key: string]: unknown;
}

interface Outcome {
  success?: () => void;
  fail?: (error: unknown) => void;
}

/** An advertisement video that brings a reward when it was watched to its end. */
export interface RewardedVideo {
  load(): Promise<unknown>;
  show?(): Promise<unknown>;
  isReady?(): boolean;
  onLoad(handler: () => void): void;
  offLoad(handler?: () => void): void;
  onError(handler: (error: unknown) => void): void;
  offError(handler?: (error: unknown) => void): void;
  onClose(handler: (result?: { isEnded?: boolean }) => void): void;
  offClose(handler?: (result?: { isEnded?: boolean }) => void): void;
}

export interface ShareContent {
  title?: string;
  imageUrl?: string;
}

export interface GameClubButton {
  destroy(): void;
}

type ShareHandler = () => Promise<ShareContent | undefined> | undefined;

/** What the adapters use of a mini-game host's own interface; a host may lack any of it. */
export interface MiniGameHost {
  getLaunchOptionsSync(): LaunchOptions;
  onShareAppMessage?(handler: ShareHandler): void;
  onShareTimeline?(handler: ShareHandler): void;
  shareAppMessage?(content: ShareContent): void;
  onAddToFavorites?(handler: () => void): void;
  onFavoriteStateChange?(handler: (isFavorite: boolean) => void): void;
  onKeyboardComplete?(handler: (result: { value: string }) => void): void;
  offKeyboardComplete?(handler: (result: { value: string }) => void): void;
  createRewardedVideoAd?(options: { adUnitId: string }): RewardedVideo;
  canIUse?(feature: string): boolean;
  openCustomerServiceConversation?(options: { type: number } & Outcome): void;
  navigateToScene?(options: { scene: string } & Outcome): void;
  setClipboardData?(options: { data: string } & Outcome): void;
  createGameClubButton?(options: { type: 'text'; text: string; style: Record<string, number> }): GameClubButton;
  getAccountInfoSync?(): { miniProgram?: { envVersion?: string } };
  exitMiniProgram?(): void;
}

export const byteDanceHost = () => pageGlobals.tt as MiniGameHost | undefined;
export const weChatHost = () => pageGlobals.wx as MiniGameHost | undefined;
