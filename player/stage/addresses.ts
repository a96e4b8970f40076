declare global {
  /** Stamps of folders, each made from the folder's files. `art/workshop/stamp.ts` writes them into release pages. */
  var folderStamps: Record<string, string> | undefined
}

/**
 * The address of a file that is loaded by its name. It changes with what is in the file's folder, since browsers keep
 * files for days without asking whether there's a newer one.
 */
export function stamped(file: string) {
  const stamp = globalThis.folderStamps?.[file.slice(0, file.lastIndexOf('/'))]
  return stamp ? `${file}?${stamp}` : file
}

/**
 * The desktop program sends this header with files of an asset package: the address of its own file, in case the
 * package's is broken.
 */
export const OWN_FILE = 'Own-File'
