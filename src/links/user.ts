import { state } from '../game/state.ts';
import { gameName } from '../game/tidora.ts';
import { settings } from '../settings.ts';

/** The location service's answer for the player's IP address. */
type Whereabouts = Partial<Record<'ip' | 'city' | 'country_name' | 'time_zone', string>>;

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
    const answer = await fetch(`${settings.locationHost}/json/`);
    const location = (await answer.json()) as Whereabouts;
    this.ip = location.ip;
    this.city = location.city;
    this.country = location.country_name;
    this.time_zone = location.time_zone;
    this.agent = navigator.appVersion;
    this.networkType = (navigator as { connection?: { effectiveType?: string } }).connection?.effectiveType;
    this.os = state.detectDevice;
    this.adBlock = state.isAdBlocker ? 'on' : 'off';
    this.currentGame = gameName;
    callback(this);
  }
}
