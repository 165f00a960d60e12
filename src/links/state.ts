import { settings, type ShopLinks } from '../settings.ts';

/** The fields of the link-status service's answer: the service's key, our name for it, and its value until the answer arrives. */
export const linkStatus = [
  ['fb_Link', 'ad_fb_Link', 'false'],
  ['youtube_Link', 'ad_youtube_Link', 'false'],
  ['ruvologo_Link', 'ad_ruvologo_Link', 'true'],
  ['circlelogo_Link', 'ad_olvarlogo_Link', 'true'],
  ['ruvo_left_logo', 'ad_circlelogo_Link', 'true'],
  ['amazon_logo', 'ad_amazon_logo', 'true'],
  ['playstore_logo', 'ad_playstore_logo', 'false'],
  ['ios_logo', 'ad_ios_logo', 'true'],
  ['amazon_logo_without_link', 'amazon_logo_without_link', 'true'],
  ['ios_logo_without_link', 'ios_logo_without_link', 'true'],
  ['facebook_icon_link', 'facebook_icon_link', ''],
  ['youtube_icon_link', 'youtube_icon_link', ''],
  ['amazon_icon_link', 'amazon_icon_link', ''],
  ['playstore_icon_link', 'playstore_icon_link', ''],
  ['ios_icon_link', 'ios_icon_link', ''],
  ['facebook_link', 'facebook_link', ''],
  ['youtube_link', 'youtube_link', ''],
  ['amazon_link', 'amazon_link', ''],
  ['playstore_link', 'playstore_link', ''],
  ['ios_link', 'ios_link', ''],
  ['ruvo_link', 'ruvologo', ''],
  ['olvar_link', 'olvarlogo', ''],
  ['pemma_link', 'circlelogo', ''],
] as const;

type Answers = Record<(typeof linkStatus)[number][1], string | undefined>;

/** Flags from the service are the strings "true" and "false", or undefined if the answer lacks them. */
export const links = {
  ...(Object.fromEntries(linkStatus.map(([, name, value]) => [name, value])) as Answers),
  /** Pictures and links chosen for link buttons 1 and 2. Without a picture they show their default. */
  btn1Img: '' as string | undefined,
  btn2Img: '' as string | undefined,
  btn1Link: '' as string | undefined,
  btn2Link: '' as string | undefined,
  /** Whether each button takes input. */
  fb_Link: true,
  youtube_Link: true,
  ruvologo_Link: '' as boolean | '',
  circlelogo_Link: '' as boolean | '',
  pubID: '' as string | number | undefined,
  ads_image: undefined as string | undefined,
  /** Where the running game is sold and shown. */
  gamesurls: {} as Record<string, ShopLinks>,
};

export function getURL(gameName: string): void {
  links.gamesurls = { [gameName]: { ...settings.shops[gameName] } };
}

/** The default picture of link button 1 or 2, if there is a service to fetch it from. */
export const defaultPicture = (button: 1 | 2): string =>
  settings.serviceHost && settings.serviceHost + settings.linkPictures[button - 1];
