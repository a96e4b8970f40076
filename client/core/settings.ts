const env = import.meta.env

/** What a deployment sets through Vite's VITE_ variables. The values given here serve the local demonstration clinic. */
export const settings = {
  /** The service's address, with a slash at its end. The local service answers where the pages come from. */
  service: env.VITE_SERVICE ?? '/',
  /** Shared with the service: goes into the password that a login sends. */
  salt: env.VITE_SALT ?? 'lumivo-demonstration.',
  /** The login page shows how to get in, so that anyone can look around. */
  isDemonstration: !env.VITE_SERVICE,

  agreements: {
    user: env.VITE_USER_AGREEMENT ?? 'agreement.html',
    privacy: env.VITE_PRIVACY_POLICY ?? 'agreement.html',
    childPrivacy: env.VITE_CHILD_PRIVACY_POLICY ?? 'agreement.html',
    cancellation: env.VITE_ACCOUNT_CANCELLATION ?? 'agreement.html',
  },
  /** The product's manual, a page like the agreements. */
  manual: env.VITE_MANUAL ?? 'manual.html',

  /** Stands beside articles that have no picture of their own. */
  articlePicture: env.VITE_ARTICLE_PICTURE ?? '/netserver/pictures/open-book',

  maker: {
    company: env.VITE_COMPANY,
    address: env.VITE_COMPANY_ADDRESS ?? '—',
    phone: env.VITE_SERVICE_PHONE ?? '000-0000-0000',
    /** The official account's name on WeChat, and the picture of the code that leads to customer service there. */
    wechat: env.VITE_WECHAT ?? 'lumivo-demo',
    serviceCode: env.VITE_SERVICE_CODE ?? '/netserver/pictures/codes/service',
    officialCode: env.VITE_OFFICIAL_CODE ?? '/netserver/pictures/codes/official',
    productionLicence: env.VITE_PRODUCTION_LICENCE ?? '—',
    registration: env.VITE_REGISTRATION ?? '—',
  },
}
