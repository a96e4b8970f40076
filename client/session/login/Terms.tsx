import { Button } from 'antd'
import { Fragment } from 'react'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import type { Agreement } from '../../layout/AgreementDialog.tsx'
import { MyModal } from '../../layout/MyModal.tsx'

/** A document that patients have to agree to before they log in. */
type Term = 'user' | 'privacy' | 'childPrivacy'

interface LinksProps {
  names: Record<Term, string>
  onOpen(agreement: Agreement): void
}

/** "A, B and C", each of which opens its document. */
export function AgreementLinks({ names, onOpen }: LinksProps) {
  const { and } = useTexts().login
  const comma = useStore(state => state.game_lang) === 'en' ? ', ' : '、'
  const before = { user: '', privacy: comma, childPrivacy: and }
  return (['user', 'privacy', 'childPrivacy'] as const).map(agreement => (
    <Fragment key={agreement}>
      {before[agreement]}
      <button type="button" className="link" onClick={() => onOpen(agreement)}>
        {names[agreement]}
      </button>
    </Fragment>
  ))
}

interface TermsProps {
  open: boolean
  onOpenAgreement(agreement: Agreement): void
  onAgree(): void
  onDisagree(): void
}

export function TermsDialog({ open, onOpenAgreement, onAgree, onDisagree }: TermsProps) {
  const { login } = useTexts()
  const names = {
    user: login.agreement_toast_text2,
    privacy: login.agreement_toast_text3,
    childPrivacy: login.agreement_toast_text4,
  }
  return (
    <MyModal showModal={open} title={login.agreement_title} width={560} className="terms">
      <p>
        {login.agreement_toast_text1}
        <AgreementLinks names={names} onOpen={onOpenAgreement} />
        {login.agreement_toast_text5}
      </p>
      <p>{login.agreement_toast_text6}</p>
      <p>{login.agreement_toast_text7}</p>
      <div className="dialog-buttons">
        <Button size="large" onClick={onDisagree}>
          {login.agreement_disagree}
        </Button>
        <Button size="large" type="primary" onClick={onAgree}>
          {login.agreement_agree}
        </Button>
      </div>
    </MyModal>
  )
}
