import type { ReactNode } from 'react'
import dinosaur from '../pictures/dinosaur.svg'
import { MyModal, type MyModalProps } from './MyModal.tsx'

/** A short question or reminder, with the dinosaur above it and large buttons below. */
export const MascotModal = ({
  title,
  buttons,
  children,
  ...frame
}: Omit<MyModalProps, 'width'> & { buttons: ReactNode }) => (
  <MyModal
    width={420}
    {...frame}
    className="mascot-dialog"
    title={
      <>
        <img src={dinosaur} alt="" />
        {title}
      </>
    }
  >
    {children}
    <div className="dialog-buttons">{buttons}</div>
  </MyModal>
)
