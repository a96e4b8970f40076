import { Hono } from 'hono'
import type { Chart } from './chart.ts'
import { withChart } from './clinic.ts'
import type { Patient } from './patients.ts'
import { misspelt } from './prescription.ts'

/** Lets people and tests see what the clinic knows and put a patient, or the service itself, into any state. */
export const demo = new Hono()

demo.get('/patients/:username', c => {
  const chart = withChart(c.req.param('username'), (_, chart) => chart)
  return chart ? c.json(chart) : c.notFound()
})

demo.put('/patients/:username', async c => {
  const { trouble, ...changes } = await c.req.json<Partial<Patient & Pick<Chart, 'trouble'>>>()
  const fault = misspelt(changes)
  if (fault) return c.text(fault.en, 400)
  const patient = withChart(
    c.req.param('username'),
    (patient, chart) => {
      if (trouble) chart.trouble = trouble
      return patient
    },
    changes,
  )
  return patient ? c.json(patient) : c.text('A user name has 1 to 11 letters, digits or underscores', 400)
})
