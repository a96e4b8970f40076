/**
 * Texts that the browser has translated. It has put a `<font>` element in the place of each, but React would go on
 * changing and removing the text: in vain, or with an error. So the text comes back, empty, just after its translation.
 */
const translated = new Map<Text, { translation: ChildNode; original: string }>()

new MutationObserver(records => {
  for (const [text, { translation, original }] of translated) {
    if (text.isConnected && text.previousSibling === translation && !text.data) continue
    // React has changed, moved or removed the text, or the browser shows the page untranslated again.
    translation.remove()
    text.data ||= original
    translated.delete(text)
  }
  for (const { addedNodes, removedNodes, previousSibling } of records) {
    const [text] = removedNodes
    const translation = (addedNodes[0] ?? previousSibling) as ChildNode | null
    if (!(text instanceof Text) || translation?.nodeName !== 'FONT' || !translation.isConnected) continue
    translated.set(text, { translation, original: text.data })
    // Some translators put the text itself into the `<font>` element.
    if (text.isConnected) text.before(text.data)
    text.data = ''
    translation.after(text)
  }
}).observe(document.body, { childList: true, characterData: true, subtree: true })
