import { stamped } from '../../player/stage/addresses.ts'
import { useStore } from './store.ts'

/** The address of a picture or sound that lies beside the client's page. */
export const resource = (file: string) => `${useStore.getState().resourceUrl}/${stamped(file)}`
