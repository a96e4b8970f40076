// Imported as a whole: in Node, which runs the tests, JSON files have no named exports.
import release from '../../package.json' with { type: 'json' }

const date = release.released.replaceAll('-', '')

/** The version and the day of this release, as `npm version` has noted them, and the numbers that follow from these. */
export const VersionConfig = {
  version: release.version,
  version_code: Number(date),
  /** The version of the pictures and sounds. A clinic's older packages don't replace them. */
  current_assets_version: `1.0.${date.slice(2)}`,
  product_time: release.released,
}
