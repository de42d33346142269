import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MainPlace } from '#main/scene/MainPlace';
import { ChatBar } from './view/ChatBar';
import { ChatWin } from './view/ChatWin';
import './barrage/BarrageView';
import './ChatModule';
import './ChatNetCmd';
import './room/ChatroomWin';
import './view/ChatEnterBtn';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CHAT, ChatWin),
  widgets: (widgets) => widgets.add(ChatBar, MainPlace.chatLine),
};
