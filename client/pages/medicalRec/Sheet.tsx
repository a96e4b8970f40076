import { type ReactNode, type Ref, useMemo } from 'react'
import type { MedicalRecord } from '../../core/records.ts'
import { shape } from '../../core/shape.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { chartPicture, chartSize } from './ContrastSensitivityChart.ts'
import {
  acuityText,
  bnzFilter,
  type Code,
  isMeasured,
  ltsFilter,
  mainEyeFilter,
  pcFilter,
  pointRhFilter,
  rsFilter,
  stFilter,
  tskjcFilter,
  typeFilter,
  xtrhFilter,
  ygFilter,
  yqFilter,
  ywFilter,
  zsFilter,
} from './filters.ts'

interface TableProps {
  record: MedicalRecord
}

/** The record as the clinic's form has it, on the screen and on paper. */
export function Sheet({ record, ref }: TableProps & { ref: Ref<HTMLDivElement> }) {
  return (
    <div id="caseContent" ref={ref}>
      <PatientTable record={record} />
      <ExaminationTable record={record} />
    </div>
  )
}

function PatientTable({ record }: TableProps) {
  const { medical } = useTexts()
  const { realname, gender, birthday, address, mobi } = useStore(state => state.userInfo)
  return (
    <table>
      <tbody>
        <tr>
          <Pair name={medical.chargeDoc}>{record.dName}</Pair>
          <Pair name={medical.chargeNur}>{record.nName}</Pair>
          <Pair name={medical.caseday}>{record.addtime_str}</Pair>
        </tr>
        <tr>
          <Pair name={medical.name}>{realname}</Pair>
          <Pair name={medical.gender}>{['', medical.male, medical.female][shape(gender, 0)]}</Pair>
          <Pair name={medical.birthday}>{shape(birthday, '')}</Pair>
        </tr>
        <tr>
          <Pair name={medical.address} columns={3}>
            {address}
          </Pair>
          <Pair name={medical.telephone}>{mobi}</Pair>
        </tr>
      </tbody>
    </table>
  )
}

function ExaminationTable({ record }: TableProps) {
  const { medical } = useTexts()
  const group = useStore(state => state.userInfo.groupid)
  const hasCataract = Number(record.r_bnz) !== 1 || Number(record.l_bnz) !== 1
  return (
    <table className="examination">
      <thead>
        <tr>
          <th>{medical.project}</th>
          <th>{medical.righteye} (OD)</th>
          <th>{medical.lefteye} (OS)</th>
        </tr>
      </thead>
      <tbody>
        <tr>
          <th rowSpan={2}>{medical.sl}</th>
          <Acuity name={medical.lysl} code={record.r_lysl} addition={record.r_lyslfj} />
          <Acuity name={medical.lysl} code={record.l_lysl} addition={record.l_lyslfj} />
        </tr>
        <tr>
          <Acuity name={medical.jzsl} code={record.r_jzsl} addition={record.r_jzslfj} />
          <Acuity name={medical.jzsl} code={record.l_jzsl} addition={record.l_jzslfj} />
        </tr>
        <Row name={medical.st} both={stFilter(medical, record.ygstj, record.ygstj2)} />
        <Row
          name={medical.yg}
          right={ygFilter(medical, record.r_qm, record.r_zm, record.r_zx)}
          left={ygFilter(medical, record.l_qm, record.l_zm, record.l_zx)}
        />
        <Row name={medical.zsxz} right={zsFilter(medical, record.r_zsxz)} left={zsFilter(medical, record.l_zsxz)} />
        <tr>
          <td colSpan={3} className="binocular">
            <BinocularTable record={record} />
          </td>
        </tr>
        <Row
          name={typeFilter(medical, group)}
          right={rsFilter(medical, group, record.r_rsxz)}
          left={rsFilter(medical, group, record.l_rsxz)}
        />
        <Row name={medical.yw} both={ywFilter(medical, group, record.yw, record.ywxq)} />
        <Row name={medical.yqzc} both={yqFilter(medical, record.yqzc)} />
        {hasCataract && (
          <Row
            name={medical.cataract}
            right={bnzFilter(medical, record.r_bnz)}
            left={bnzFilter(medical, record.l_bnz)}
          />
        )}
        <Row name={medical.diagnosis} both={<span className="diagnosis">{record.remark}</span>} />
      </tbody>
    </table>
  )
}

/** How the eyes work together. */
function BinocularTable({ record }: TableProps) {
  const { medical } = useTexts()
  const { dbmgd, dbmgdr, dbmgdl, rxtfk, rxtfc, ljtstt, ljtsjd, ldtsjd } = record
  const chart = useMemo(() => chartPicture(medical, { dbmgd, dbmgdr, dbmgdl }), [medical, dbmgd, dbmgdr, dbmgdl])
  const fourDots = Number(record.tskjc1)
  const lines = [rxtfk, rxtfc].every(isMeasured) && xtrhFilter(medical, rxtfk, rxtfc)
  const [lineStereopsis, staticStereopsis, dynamicStereopsis] = [ljtstt, ljtsjd, ldtsjd].map(seconds =>
    ltsFilter(medical, seconds),
  )

  return (
    <table>
      <tbody>
        {chart && (
          <tr>
            <th>{medical.dbmgd}</th>
            <td colSpan={2}>
              <img src={chart} alt={medical.dbmgd} {...chartSize} />
            </td>
          </tr>
        )}
        <Group name={medical.tss}>
          <Pair name={medical.skjc} rows={2}>
            {tskjcFilter(medical, fourDots)}
          </Pair>
          <td>
            {medical.skd.mainEye}：{mainEyeFilter(medical, record.tskjc2)}
          </td>
          {fourDots <= 2 && <Pair name={medical.pcjc}>{pcFilter(medical, record.tsypcsp, record.tsypccz)}</Pair>}
        </Group>
        <Group name={medical.rhgn}>
          {fourDots > 1 && <td colSpan={2}>{medical.noRh}</td>}
          {fourDots === 0 && lines && <td colSpan={2}>{lines}</td>}
          {fourDots === 1 && lines && <Pair name={medical.lineRh}>{lines}</Pair>}
          {fourDots === 1 && (
            <Pair name={medical.randomRh}>{pointRhFilter(medical, record.rsjdfk, record.rsjdfc)}</Pair>
          )}
        </Group>
        <Group name={medical.lts}>
          {fourDots > 2 && <td colSpan={2}>{medical.noLt}</td>}
          {fourDots <= 2 && lineStereopsis && <Pair name={medical.lineLts}>{lineStereopsis}</Pair>}
          {fourDots <= 2 && staticStereopsis && <Pair name={medical.staticRandom}>{staticStereopsis}</Pair>}
          {fourDots <= 2 && dynamicStereopsis && <Pair name={medical.dynamicRandom}>{dynamicStereopsis}</Pair>}
        </Group>
      </tbody>
    </table>
  )
}

/** Rows with one heading beside all of them. Each child is a row's cells. */
function Group({ name, children }: { name: string; children: ReactNode[] }) {
  const rows = children.filter(Boolean)
  if (!rows.length) rows.push(<td colSpan={2} />)
  return rows.map((cells, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its place alone
    <tr key={place}>
      {place === 0 && <th rowSpan={rows.length}>{name}</th>}
      {cells}
    </tr>
  ))
}

interface PairProps {
  name: string
  /** How many rows the name stands beside. */
  rows?: number
  /** How many columns the value takes. */
  columns?: number
  children: ReactNode
}

const Pair = ({ name, rows, columns, children }: PairProps) => (
  <>
    <th rowSpan={rows}>{name}</th>
    <td colSpan={columns}>{children}</td>
  </>
)

interface RowProps {
  name: string
  right?: string
  left?: string
  /** One value for both eyes, in place of `right` and `left`. */
  both?: ReactNode
}

const Row = ({ name, right, left, both }: RowProps) => (
  <tr>
    <th>{name}</th>
    {both === undefined ? (
      <>
        <td>{right}</td>
        <td>{left}</td>
      </>
    ) : (
      <td colSpan={2}>{both}</td>
    )}
  </tr>
)

const Acuity = ({ name, code, addition }: { name: string; code: Code; addition: Code }) => (
  <td>
    {name}：{acuityText(code)}
    <sup>{Number(addition) !== 0 && addition}</sup>
  </td>
)
