import { settings } from '../core/settings.ts'
import { useTexts } from '../core/texts/index.ts'
import './dialogs.css'
import { MyModal } from './MyModal.tsx'

export type Agreement = keyof typeof settings.agreements

export function useAgreementNames(): Record<Agreement, string> {
  const { login } = useTexts()
  return {
    user: login.userAgreement,
    privacy: login.privacyPolicy,
    childPrivacy: login.childPrivacyPolicy,
    cancellation: login.accountCancellation,
  }
}

/** Shows one of the clinic's agreements; without `agreement` the dialog is closed. */
export function AgreementDialog({ agreement, onClose }: { agreement?: Agreement; onClose(): void }) {
  const names = useAgreementNames()
  return (
    <MyModal
      showModal={!!agreement}
      title={agreement && names[agreement]}
      width={732}
      className="agreement"
      handleCancel={onClose}
    >
      {agreement && <iframe title={names[agreement]} src={settings.agreements[agreement]} />}
    </MyModal>
  )
}
