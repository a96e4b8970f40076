import { Button } from 'antd'
import { shell } from '../core/shell.ts'
import { useStore } from '../core/store.ts'
import { useTexts } from '../core/texts/index.ts'
import { closeApp, logout } from './leave.ts'
import { MascotModal } from './MascotModal.tsx'

/** Asks before the patient logs out or closes the program. */
export function ExitDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const texts = useTexts()
  const isLogin = useStore(state => state.isLogin)
  const canChoose = isLogin && !!shell

  const cancel = { text: texts.cancel, act: onClose }
  const [first, second] = canChoose
    ? [
        { text: texts.bar.exit, act: closeApp },
        { text: texts.bar.logout, act: logout },
      ]
    : [cancel, { text: texts.ok, act: isLogin ? logout : closeApp }]

  return (
    <MascotModal
      showModal={open}
      zIndex={1100}
      handleCancel={canChoose ? onClose : undefined}
      title={texts.bar.confirm}
      buttons={
        <>
          <Button size="large" onClick={first.act}>
            {first.text}
          </Button>
          <Button size="large" type="primary" onClick={second.act}>
            {second.text}
          </Button>
        </>
      }
    />
  )
}
