/** The settings of the demonstration clinic. A build with `VITE_SERVICE` must have its own for all of them. */
export const demonstration = {
  /** Shared with the service: goes into the password that a login sends. */
  VITE_SALT: 'lumivo-demonstration.',

  VITE_USER_AGREEMENT: 'agreement.html',
  VITE_PRIVACY_POLICY: 'agreement.html',
  VITE_CHILD_PRIVACY_POLICY: 'agreement.html',
  VITE_ACCOUNT_CANCELLATION: 'agreement.html',
  /** The product's manual, a page like the agreements. */
  VITE_MANUAL: 'manual.html',

  /** Stands beside articles that have no picture of their own. */
  VITE_ARTICLE_PICTURE: '/netserver/pictures/open-book',

  VITE_COMPANY_ADDRESS: '—',
  VITE_SERVICE_PHONE: '000-0000-0000',
  /** The official account's name on WeChat. */
  VITE_WECHAT: 'lumivo-demo',
  /** Picture of the QR code that leads to customer service; `VITE_OFFICIAL_CODE` leads to the official account. */
  VITE_SERVICE_CODE: '/netserver/pictures/codes/service',
  VITE_OFFICIAL_CODE: '/netserver/pictures/codes/official',
  VITE_PRODUCTION_LICENCE: '—',
  VITE_REGISTRATION: '—',
}

const env: ImportMetaEnv & typeof demonstration = { ...demonstration, ...import.meta.env }

/** The settings that a build takes from its `VITE_` variables. */
export const settings = {
  /** The service's address, with a slash at its end. By default it's the server that the pages come from. */
  service: env.VITE_SERVICE ?? '/',
  salt: env.VITE_SALT,
  /** The login page shows how to get in, so that anyone can look around. */
  isDemonstration: !env.VITE_SERVICE,
  agreements: {
    user: env.VITE_USER_AGREEMENT,
    privacy: env.VITE_PRIVACY_POLICY,
    childPrivacy: env.VITE_CHILD_PRIVACY_POLICY,
    cancellation: env.VITE_ACCOUNT_CANCELLATION,
  },
  manual: env.VITE_MANUAL,
  articlePicture: env.VITE_ARTICLE_PICTURE,
  maker: {
    company: env.VITE_COMPANY,
    address: env.VITE_COMPANY_ADDRESS,
    phone: env.VITE_SERVICE_PHONE,
    wechat: env.VITE_WECHAT,
    serviceCode: env.VITE_SERVICE_CODE,
    officialCode: env.VITE_OFFICIAL_CODE,
    productionLicence: env.VITE_PRODUCTION_LICENCE,
    registration: env.VITE_REGISTRATION,
  },
}
