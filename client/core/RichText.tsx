import DOMPurify from 'dompurify'
import { useMemo } from 'react'

/** Cleans markup from outside. Its links do nothing, or open in a window of their own: never in this one. */
function clean(html: string, links: 'dead' | 'outside') {
  const content = DOMPurify.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ['style', 'form', 'input', 'button', 'select', 'textarea'],
    RETURN_DOM: true,
  })
  if (!content) return ''
  for (const link of content.querySelectorAll('[href]')) {
    if (links === 'dead') link.removeAttribute('href')
    else {
      link.setAttribute('target', '_blank')
      link.setAttribute('rel', 'noopener noreferrer')
    }
  }
  return content.innerHTML
}

/** Text with markup, from the service or our own. It's cleaned before it shows. */
export function RichText({ html, links = 'outside' }: { html: string; links?: 'dead' | 'outside' }) {
  const cleaned = useMemo(() => clean(html, links), [html, links])
  // biome-ignore lint/security/noDangerouslySetInnerHtml: this is the one place for it, and it's clean
  return <div className="rich-text" dangerouslySetInnerHTML={{ __html: cleaned }} />
}
