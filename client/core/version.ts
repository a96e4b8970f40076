import { released, version } from '../../package.json' with { type: 'json' }

const date = released.replaceAll('-', '')

/** What `npm version` has written, and what follows from it. */
export const VersionConfig = {
  version,
  version_code: Number(date),
  /** Of the pictures and sounds: older packages that a clinic has sent don't cover them. */
  current_assets_version: `1.0.${date.slice(2)}`,
  product_time: released,
}
