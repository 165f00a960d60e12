/** The link buttons. The maker's services are asked about them while the game is still loading. */
import { state } from './game/state.ts';
import { expose, gameName } from './game/tidora.ts';
import { allBtnLinks, allBtnName, toogleFullScreenBtn } from './links/buttons.ts';
import { getURL, links } from './links/state.ts';
import { checkLinkStatus, getQueryString } from './links/status.ts';
import { UserInfo } from './links/user.ts';

const user = new UserInfo();
expose(links);
expose({ user, UserInfo, getQueryString, checkLinkStatus, getURL, allBtnName, allBtnLinks, toogleFullScreenBtn });

// Ad blockers also block the script that would define this global
state.isAdBlocker = !('Ad' in globalThis);
const ignore = (error: unknown) => console.warn('The game goes on without an answer', error);
user.setUserInfo().catch(ignore);
checkLinkStatus().catch(ignore);
getURL(gameName);
try {
  localStorage.clear();
} catch {
  // The browser blocks storage, so there is nothing to clear
}
