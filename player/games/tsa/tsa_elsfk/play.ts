export { default } from '../../shared/falling-blocks/fill-rows.ts'
