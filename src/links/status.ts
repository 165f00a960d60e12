/**
 * Asks the maker's service, once, what the link buttons may show on the site where the game is played. Nothing waits for the
 * answers, and without them the defaults stay.
 */
import { state } from '../game/state.ts';
import { settings } from '../settings.ts';
import { defaultPicture, links, linkStatus } from './state.ts';

/** The value of a query parameter, not decoded. */
export function getQueryString(field: string, url?: string): string | undefined {
  const name = field.replace(/[^\w]/g, '\\$&');
  return new RegExp(`[?&]${name}=([^&#]*)`, 'i').exec(url || location.href)?.[1];
}

/** The domain on which the game is played. The address of a CDN has it in its `ref` parameter, after six other characters. */
export function embeddingDomain(address: string): string {
  if (address.includes('cdn')) return (getQueryString('ref', address) ?? '').slice(6);
  const domain = address.replace('http://', '').replace('https://', '').split(/[/?#]/)[0]!;
  const [seen, known] = settings.portalHosts;
  return domain === seen ? known! : domain;
}

export async function checkLinkStatus(): Promise<void> {
  if (!settings.serviceHost) return;
  const address = (parent === window ? location.href : document.referrer) || settings.embeddingAddress;
  const answer = await fetch(`${settings.serviceHost}/check_access/check_link.php?domain_name=${embeddingDomain(address)}`);
  if (answer.status !== 200) return;
  const status = (await answer.json()) as StatusAnswer | null;
  if (status === null) return;
  takeStatus(status);

  const body = new URLSearchParams({ url: status.web_url ?? '' });
  const text = await fetch(`${settings.serviceHost}/check_access/check_adstext.php`, { method: 'POST', body });
  if (text.ok) takeAdText((await text.json()) as AdText | null);
}

export type StatusAnswer = Partial<Record<(typeof linkStatus)[number][0] | 'web_url', string>>;
interface AdText {
  readonly adcode?: string | number;
  readonly ads_image?: string;
}

export function takeStatus(status: StatusAnswer): void {
  for (const [key, name] of linkStatus) links[name] = status[key];
  const first = links.ad_fb_Link === 'true' ? [links.facebook_icon_link, links.facebook_link] : shop(1, 'ios');
  if (first) [links.btn1Img, links.btn1Link] = first;
  const second = links.ad_youtube_Link === 'true' ? [links.youtube_icon_link, 'youtube_link'] : shop(2, 'amazon');
  if (second) [links.btn2Img, links.btn2Link] = second;
}

/** A button that shows no social site shows a shop: its own, or the one that both buttons share. */
function shop(button: 1 | 2, own: 'ios' | 'amazon') {
  const isShown = links[`ad_${own}_logo`];
  if (isShown === 'true')
    return [links[`${own}_icon_link`] === '' ? defaultPicture(button) : links[`${own}_icon_link`], `${own}_link`];
  if (isShown === 'false' && links.ad_playstore_logo === 'true') return [links.playstore_icon_link, 'playstore_link'];
  return undefined;
}

/** An `adcode` of "0" lets the link buttons take input, "1" does not. */
export function takeAdText(text: AdText | null): void {
  if (text === null) return;
  links.pubID = text.adcode;
  links.ads_image = text.ads_image;
  if (String(text.adcode) === '0') state.showLink = true;
  if (String(text.adcode) === '1') state.showLink = false;
}
