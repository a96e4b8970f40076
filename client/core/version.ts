// As a whole: Node, which runs the tests, gives a JSON file's fields no names of their own.
import release from '../../package.json' with { type: 'json' }

const date = release.released.replaceAll('-', '')

/** What `npm version` has written, and what follows from it. */
export const VersionConfig = {
  version: release.version,
  version_code: Number(date),
  /** Of the pictures and sounds: older packages that a clinic has sent don't cover them. */
  current_assets_version: `1.0.${date.slice(2)}`,
  product_time: release.released,
}
