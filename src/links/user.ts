import { state } from '../game/state.ts';
import { gameName } from '../game/tidora.ts';
import { settings } from '../settings.ts';

/** Where and on what the game is played. It stays on the page: nothing sends it anywhere. */
export class UserInfo {
  ip?: string = '';
  city?: string = '';
  country?: string = '';
  time_zone?: string = '';
  agent = '';
  os = '';
  networkType?: string;
  adBlock?: 'on' | 'off';
  currentGame?: string;

  async setUserInfo(callback: (user: UserInfo) => void = () => {}): Promise<void> {
    if (!settings.locationHost) return;
    const answer = await (await fetch(`${settings.locationHost}/json/`)).json();
    this.ip = answer.ip;
    this.city = answer.city;
    this.country = answer.country_name;
    this.time_zone = answer.time_zone;
    this.agent = navigator.appVersion;
    this.networkType = (navigator as { connection?: { effectiveType?: string } }).connection?.effectiveType;
    this.os = state.detectDevice;
    this.adBlock = state.isAdBlocker ? 'on' : 'off';
    this.currentGame = gameName;
    callback(this);
  }
}
