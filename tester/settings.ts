const { VITE_TEST_SERVICE, VITE_RELAYED_TEST_SERVICE, VITE_REPORT_VIEWER } = import.meta.env

/** What a deployment sets. The values given here serve the local demonstration. */
export const settings = {
  /** Where staff log in, with a slash at its end. The local service answers where the page comes from. */
  testService: VITE_TEST_SERVICE ?? '/',
  /** A test service that no page of ours may ask: the local service asks it instead. */
  relayedTestService: VITE_RELAYED_TEST_SERVICE as string | undefined,
  reportViewer: VITE_REPORT_VIEWER ?? '/netserver/demo/report',
  /** Shown on the login page of the demonstration. */
  demoAccount: VITE_TEST_SERVICE || VITE_RELAYED_TEST_SERVICE ? undefined : { username: 'staff', password: 'demo' },
}
