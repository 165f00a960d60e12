/** The link buttons. What the maker's services say about them is asked while the game still loads. */
import { state } from './game/state.ts';
import { expose, gameName } from './game/tidora.ts';
import { allBtnLinks, allBtnName, toogleFullScreenBtn } from './links/buttons.ts';
import { getURL, links } from './links/state.ts';
import { checkLinkStatus, getQueryString } from './links/status.ts';
import { UserInfo } from './links/user.ts';

const user = new UserInfo();
expose(links);
expose({ user, UserInfo, getQueryString, checkLinkStatus, getURL, allBtnName, allBtnLinks, toogleFullScreenBtn });

// Whoever blocks advertisements also blocks the script that would bring this name
state.isAdBlocker = !('Ad' in globalThis);
const ignore = (error: unknown) => console.warn('The game goes on without an answer', error);
user.setUserInfo().catch(ignore);
checkLinkStatus().catch(ignore);
getURL(gameName);
try {
  localStorage.clear();
} catch {
  // Somebody lets no page store anything: nothing is there
}
