/** Where a game is sold and shown: Google Play, App Store, Amazon, a video. */
export interface ShopLinks {
  GP?: string;
  APPS?: string;
  AZS?: string;
  UT?: string;
}

/**
 * All that somebody who publishes the game may want to set. As it stands the game contacts nobody: what has no host is not
 * asked, and the game goes on as after a request that failed.
 */
export const settings = {
  /** The web service that tells which link buttons may act, such as `https://games.example`. */
  serviceHost: '',
  /** What link buttons 1 and 2 show when the service names no picture; paths on the service host. */
  linkPictures: ['/html5/TabImages/apple_img.png', '/html5/TabImages/amazon_img.png'],
  /** The address that counts as the page's own when a page around it keeps its address to itself. */
  embeddingAddress: '',
  /** Where a games portal shows the page under one host but is known to the service by another: [seen, known]. */
  portalHosts: ['', ''],
  /** A public service that tells where a network address lies. */
  locationHost: '',
  /** The maker's games by name. */
  shops: {
    'pemma-tidora': {
      GP: 'https://games.example/pemma-tidora/google-play',
      APPS: 'https://games.example/pemma-tidora/app-store',
      AZS: 'https://games.example/pemma-tidora/amazon',
      UT: 'https://games.example/pemma-tidora/video',
    },
  } as Record<string, ShopLinks>,
  /** The advertising network's unit identifiers. */
  admobid: { banner: '', interstitial: '', rewardvideo: '' },
};
