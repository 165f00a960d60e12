import { state } from '../game/state.ts';

export const isPhone = (userAgent: string): boolean => /iPhone|iPad|iPod|Android/i.test(userAgent);

/** What sort of device this is. A browser that looks like Safari counts as an iPhone, whatever it runs on. */
export function getMobileOperatingSystem(userAgent = navigator.userAgent): void {
  // An iPad identifies as a Mac, and inside an app not as Safari, but no Mac has a touch screen
  const isTablet = userAgent.includes('Macintosh') && 'ontouchend' in globalThis;
  if (isTablet || (userAgent.includes('Safari') && !userAgent.includes('Chrome'))) {
    state.isMobile = true;
    state.detectDevice = 'IOS';
  }
  if (/android/i.test(userAgent)) state.detectDevice = 'Android';
  if (/iPad|iPhone|iPod/.test(userAgent) && !('MSStream' in globalThis)) state.detectDevice = 'IOS';
}
