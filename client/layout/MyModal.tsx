import { CloseOutlined } from '@ant-design/icons'
import { Modal } from 'antd'
import { type ReactNode, useInsertionEffect, useRef } from 'react'
import { useDialog } from '../core/view.ts'
import './dialogs.css'

export interface MyModalProps {
  showModal: boolean
  title: ReactNode
  /** In pixels where 1rem has 16; the dialog grows with the text. */
  width?: number
  className?: string
  /** Above 1000 where it may open over another dialog. */
  zIndex?: number
  /** The close icon was pressed: hide the dialog. Without this there's no such icon, only the dialog's own buttons. */
  handleCancel?(): void
  /** Called once the dialog is fully open. If it lies over another dialog, it can take the focus only from then on. */
  onOpened?(): void
  children?: ReactNode
}

/** Focuses the title: it's read out first, and no link looks chosen. A button with `autoFocus` takes the focus over. */
const takeFocus = (title: HTMLElement | null) => title?.focus()

/** The frame of all dialogs but the guide and a session's result. Its content brings its own buttons. */
export function MyModal({
  showModal,
  title,
  width = 320,
  className = '',
  zIndex,
  handleCancel,
  onOpened,
  children,
}: MyModalProps) {
  useDialog(showModal)
  // If motion is off, Ant Design remembers what had the focus only after the dialog has taken it.
  const opener = useRef<HTMLElement>(null)
  useInsertionEffect(() => {
    if (showModal) opener.current = document.activeElement as HTMLElement
  }, [showModal])
  return (
    <Modal
      open={showModal}
      title={
        <h2 tabIndex={-1} ref={takeFocus}>
          {title}
        </h2>
      }
      width={`${width / 16}rem`}
      className={`myDialog ${className}`}
      zIndex={zIndex}
      onCancel={handleCancel}
      afterOpenChange={isOpen => isOpen && onOpened?.()}
      afterClose={() => opener.current!.focus({ preventScroll: true })}
      closable={!!handleCancel}
      closeIcon={<CloseOutlined />}
      getContainer={() => document.getElementById('view')!}
      styles={{ mask: { background: 'rgb(0 0 0 / 0.6)' } }}
      mask={{ closable: false }}
      keyboard={false}
      footer={null}
      centered
      destroyOnHidden
    >
      {children}
    </Modal>
  )
}
