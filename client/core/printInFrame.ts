/**
 * Opens the browser's print dialog for the document at an address. Its frame stays until the next print: nobody says
 * when the printer has all of it.
 */
export async function printInFrame(address: string) {
  document.getElementById('printView')?.remove()
  const frame = document.createElement('iframe')
  frame.id = frame.title = 'printView'
  frame.style.cssText = 'position: fixed; top: 0; left: 0; width: 0; height: 0; border: 0'
  frame.src = address
  await new Promise((resolve, reject) => {
    // Inside this event `print` would return before its dialog opens. The desktop program would then report the end of
    // printing while the dialog is open, when the page hears nothing.
    frame.addEventListener('load', () => setTimeout(resolve))
    setTimeout(() => reject(new Error('What is to be printed did not load')), 30_000)
    document.body.append(frame)
  })
  frame.contentWindow!.print()
}
