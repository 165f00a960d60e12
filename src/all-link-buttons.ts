/** The link buttons. What the maker's services say about them is asked while the game still loads. */
import { state } from './game/state.ts';
import { expose } from './game/tidora.ts';
import { allBtnLinks, allBtnName, toogleFullScreenBtn } from './links/buttons.ts';
import { getURL, links } from './links/state.ts';
import { checkLinkStatus } from './links/status.ts';
import { UserInfo } from './links/user.ts';
import { gameName } from './shell/boot.ts';

const user = new UserInfo();
expose(links);
expose({ user, allBtnName, allBtnLinks, toogleFullScreenBtn });

// Whoever blocks advertisements also blocks the script that would bring this name
state.isAdBlocker = !('Ad' in globalThis);
const ignore = (error: unknown) => console.warn('The game goes on without an answer', error);
user.setUserInfo(gameName).catch(ignore);
checkLinkStatus().catch(ignore);
getURL(gameName);
localStorage.clear();
