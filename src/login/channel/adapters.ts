// Each adapter enters itself under the name that channels give.
import './H5Channel';
import './InnerTestChannel';
import './LocalHostChannel';
import './LocalTestChannel';
import './minigame/ByteDanceChannel';
import './minigame/WeChatChannel';
import './native/AndroidChannel';
import './native/IOSChannel';
