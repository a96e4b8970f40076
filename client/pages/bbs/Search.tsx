import { SearchOutlined } from '@ant-design/icons'
import { Button, Input, type InputRef } from 'antd'
import { useRef, useState } from 'react'
import { RichText } from '../../core/RichText.tsx'
import type { Question } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { typing } from '../../core/typing.ts'
import { MyModal } from '../../layout/MyModal.tsx'

/** Looks for answers while the patient types. */
export function Search({ onAsk }: { onAsk(): void }) {
  const { bbs, loading } = useTexts()
  const input = useRef<InputRef>(null)
  const [isOpen, setOpen] = useState(false)
  /** `questions` is missing while they are awaited. */
  const [found, setFound] = useState<{ word: string; questions?: Question[] }>()
  const [chosen, setChosen] = useState<Question>()
  /** Only the answer for this word counts. */
  const lastWord = useRef('')

  async function search(text: string) {
    const word = text.trim()
    lastWord.current = word
    if (!word) return setFound(undefined)
    const isLast = () => lastWord.current === word
    const wait = setTimeout(() => isLast() && setFound({ word }), 500)
    const answer = await ApiClient.getHotQuestions({ groupid: 0, q: word, page: 1, count: 20 }).catch(() => undefined)
    clearTimeout(wait)
    if (isLast()) setFound({ word, questions: answer?.data.content ?? [] })
  }

  /** Shows an answer. When it closes, the focus returns to the box: the list with the question is gone by then. */
  function choose(question: Question) {
    input.current!.focus()
    setChosen(question)
  }

  return (
    <>
      {/* The list closes when the focus leaves the search, unless it goes to an answer. */}
      <search onBlur={({ currentTarget, relatedTarget }) => currentTarget.contains(relatedTarget) || setOpen(false)}>
        <Input
          ref={input}
          size="large"
          type="search"
          prefix={<SearchOutlined aria-hidden />}
          placeholder={bbs.search}
          onFocus={event => {
            setOpen(true)
            search(event.target.value)
          }}
          {...typing((text, isWhole) => isWhole && search(text))}
        />
        {(isOpen || chosen) && (
          // biome-ignore lint/a11y/noStaticElementInteractions: a press leaves the focus in the box
          <div className="found" onMouseDown={event => event.preventDefault()}>
            {!!found?.questions?.length && (
              <>
                <h3>{bbs.hasAnswered}</h3>
                <ul>
                  {found.questions.map((question, place) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: a question is known by its place alone
                    <li key={place}>
                      <button type="button" onClick={() => choose(question)}>
                        <Marked text={question.question} word={found.word} />
                      </button>
                    </li>
                  ))}
                </ul>
              </>
            )}
            <footer>
              {found && !found.questions ? loading : bbs.ask}
              <Button type="primary" shape="round" onClick={onAsk}>
                {bbs.askBtn}
              </Button>
            </footer>
          </div>
        )}
      </search>
      <MyModal
        showModal={!!chosen}
        title={chosen?.question}
        width={820}
        className="help-answer"
        handleCancel={() => setChosen(undefined)}
      >
        <RichText html={chosen?.answer ?? ''} links="dead" />
      </MyModal>
    </>
  )
}

/** Shows where in the text the word is first found. */
function Marked({ text, word }: { text: string; word: string }) {
  const at = text.toLowerCase().indexOf(word.toLowerCase())
  if (at < 0) return text
  const end = at + word.length
  return (
    <>
      {text.slice(0, at)}
      <mark>{text.slice(at, end)}</mark>
      {text.slice(end)}
    </>
  )
}
