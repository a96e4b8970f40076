export { default } from '../../shared/falling-blocks/falling-blocks.play.ts'
