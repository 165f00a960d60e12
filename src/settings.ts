/** Where a game is sold and shown: Google Play, App Store, Amazon, a video. */
export interface ShopLinks {
  GP?: string;
  APPS?: string;
  AZS?: string;
  UT?: string;
}

/**
 * Everything that a publisher of the game may want to set. By default the game contacts no other server: a service without a host
 * is skipped, as if its request had failed.
 */
export const settings = {
  /** The web service that decides what link buttons show and whether they take input, such as `https://games.example`. */
  serviceHost: '',
  /** What link buttons 1 and 2 show when the service names no picture; paths on the service host. */
  linkPictures: ['/html5/TabImages/apple_img.png', '/html5/TabImages/amazon_img.png'],
  /** Used as the address of the page in which the game is embedded, if that page sends no referrer. */
  embeddingAddress: '',
  /** For a games portal that the service knows by another host than its pages have: [the pages' host, the known host]. */
  portalHosts: ['', ''],
  /** A public service that locates IP addresses. */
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
