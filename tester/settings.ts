const { VITE_TEST_SERVICE, VITE_RELAYED_TEST_SERVICE, VITE_REPORT_VIEWER } = import.meta.env

/** What a deployment sets. The values given here serve the local demonstration. */
export const settings = {
  /** The test service's address, with a slash at its end. By default it's the server that the page comes from. */
  testService: VITE_TEST_SERVICE ?? '/',
  /** A test service that no page of ours may ask: the local service asks it instead. */
  relayedTestService: VITE_RELAYED_TEST_SERVICE as string | undefined,
  reportViewer: VITE_REPORT_VIEWER ?? '/netserver/demo/report',
  /** Shown on the login page of the demonstration. */
  demoAccount: VITE_TEST_SERVICE || VITE_RELAYED_TEST_SERVICE ? undefined : { username: 'staff', password: 'demo' },
}
