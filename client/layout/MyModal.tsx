import { CloseOutlined } from '@ant-design/icons'
import { Modal } from 'antd'
import type { ReactNode } from 'react'
import './dialogs.css'

export interface MyModalProps {
  showModal: boolean
  /** In pixels at the usual text size. */
  width?: number
  className?: string
  /** The close icon was pressed: hide the dialog. Without this it has no close icon, and only its own buttons close it. */
  handleCancel?(): void
  children?: ReactNode
}

/** The frame of every dialog. Its content brings its own buttons. */
export const MyModal = ({ showModal, width = 320, className = '', handleCancel, children }: MyModalProps) => (
  <Modal
    open={showModal}
    width={`${width / 16}rem`}
    className={`myDialog ${className}`}
    onCancel={handleCancel}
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
