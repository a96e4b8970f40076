import { FilePdfOutlined, PrinterOutlined } from '@ant-design/icons'
import { Button, message, Select } from 'antd'
import { useRef, useState } from 'react'
import { EmptyList } from '../../core/EmptyList.tsx'
import type { MedicalRecord } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { Page } from '../../layout/Page.tsx'
import './medical-record.css'
import { PdfExporter, PrintHelper } from './paper.ts'
import { Sheet } from './Sheet.tsx'

/** The records that the clinic has written, one at a time: the newest, until the patient chooses another. */
export default function MedicalRecordPage() {
  const { index, medical, empty } = useTexts()
  const groupid = useStore(state => state.userInfo.groupid)
  const { data, hasFailed } = useAnswer(ApiClient.getCaseHistory, { groupid })
  const [chosen, setChosen] = useState<number>()
  const title = index.sider.medicalRec

  const records = data?.content.slice(0, data.total) ?? []
  if (!records.length) {
    return (
      <Page title={title}>
        {(data || hasFailed) && <EmptyList more={hasFailed ? empty.loadFail : empty.noMedical} />}
      </Page>
    )
  }

  const shown = chosen ?? records.length - 1
  const tools = (
    <>
      {medical.thereHave}
      {records.length}
      {medical.coursenum}
      <Select
        aria-label={title}
        value={shown}
        onChange={setChosen}
        options={records.map((_, value) => ({ value, label: `${medical.case}${placeOf(records, value)}` }))}
      />
    </>
  )
  return (
    <Page title={title} tools={tools} className="medical-record">
      <PrintableSheet record={records[shown]} />
    </Page>
  )
}

/** A record's course, and its number within that course: 2-1. */
function placeOf(records: MedicalRecord[], place: number) {
  const courseOf = ({ period }: MedicalRecord) => period || 1
  const course = courseOf(records[place])
  const upToIt = records.slice(0, place + 1).filter(record => courseOf(record) === course)
  return `${course}-${upToIt.length}`
}

function PrintableSheet({ record }: { record: MedicalRecord }) {
  const { medical } = useTexts()
  const lname = useStore(state => state.userInfo.lname)
  const sheet = useRef<HTMLDivElement>(null)
  const [busy, setBusy] = useState<typeof PrintHelper>()

  async function run(task: typeof PrintHelper) {
    setBusy(() => task)
    try {
      await task(sheet.current!, { lname })
    } catch (failure) {
      message.error((failure as Error).message)
    }
    setBusy(undefined)
  }

  return (
    <>
      <Sheet record={record} ref={sheet} />
      <footer>
        {[
          { task: PrintHelper, icon: <PrinterOutlined aria-hidden />, text: medical.print },
          { task: PdfExporter, icon: <FilePdfOutlined aria-hidden />, text: medical.pdf },
        ].map(({ task, icon, text }) => (
          <Button
            key={text}
            size="large"
            shape="round"
            icon={icon}
            loading={busy === task}
            disabled={busy && busy !== task}
            onClick={() => run(task)}
          >
            {text}
          </Button>
        ))}
      </footer>
    </>
  )
}
