import { useEffect, useState } from 'react'
import type { Envelope } from './serviceClient.ts'

type Fields = Record<string, unknown>

/**
 * Asks the service when a page opens, and again whenever `call`, `fields` or `round` change. Only the answer to the
 * latest request counts: until it's there, there is neither data nor a failure. `latest` is what came last, even for
 * other fields: a list shows it while its next page is on the way.
 */
export function useAnswer<Data>(call: (fields?: Fields) => Promise<Envelope<Data>>, fields: Fields = {}, round = 0) {
  const question = JSON.stringify([fields, round])
  const [answer, setAnswer] = useState<{ call: unknown; question: string; data?: Data; latest?: Data }>()

  useEffect(() => {
    let isLast = true
    const take = (envelope?: Envelope<Data>) => {
      const data = envelope?.data
      if (isLast) setAnswer(before => ({ call, question, data, latest: data ?? before?.latest }))
    }
    call(JSON.parse(question)[0]).then(take, () => take())
    return () => {
      isLast = false
    }
  }, [call, question])

  const isAnswered = answer?.call === call && answer.question === question
  return {
    data: isAnswered ? answer.data : undefined,
    hasFailed: isAnswered && answer.data === undefined,
    latest: answer?.latest,
  }
}
