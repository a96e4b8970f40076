import { message } from 'antd'
import { printInFrame } from '../../core/printInFrame.ts'
import { shell } from '../../core/shell.ts'
import { currentTexts } from '../../core/texts/index.ts'
import style from './paper.css?inline'

interface Options {
  /** The clinic's name, for the heading. */
  lname: string
}

/** A document of the sheet alone, with a style of its own, since the client's depends on the window's size. */
function paper(sheet: HTMLElement, { lname }: Options) {
  const { lang } = sheet.closest<HTMLElement>('[lang]')!
  const title = `${lname}${lang === 'en' ? ' ' : ''}${currentTexts().medical.case}`
  const page = document.implementation.createHTMLDocument(title)
  page.documentElement.lang = lang
  const heading = page.createElement('h1')
  heading.textContent = title
  const styleSheet = page.createElement('style')
  styleSheet.textContent = style
  page.head.append(styleSheet)
  page.body.append(heading, page.importNode(sheet, true))
  return `<!doctype html>${page.documentElement.outerHTML}`
}

/** In a browser, its print dialog serves for printing and saving. */
async function printInBrowser(html: string) {
  const address = URL.createObjectURL(new Blob([html], { type: 'text/html;charset=utf-8' }))
  await printInFrame(address).finally(() => URL.revokeObjectURL(address))
}

/** Prints the record. If that fails, the error has a text for the patient. */
export async function PrintHelper(sheet: HTMLElement, options: Options) {
  const { printNone, printError } = currentTexts().medical
  const print = shell ? shell.print : printInBrowser
  if (shell && !(await shell.printers()).length) throw new Error(printNone)
  await print(paper(sheet, options)).catch(failure => {
    console.error(failure)
    throw new Error(printError)
  })
}

/** Saves the record as a PDF. If that fails, the error has a text for the patient. */
export async function PdfExporter(sheet: HTMLElement, options: Options) {
  if (!shell) return PrintHelper(sheet, options)
  const { pdfSuccess, pdfError } = currentTexts().medical
  try {
    if (!(await shell.choosePdf())) return
    await shell.writePdf(paper(sheet, options))
    message.success(pdfSuccess)
  } catch (failure) {
    console.error(failure)
    throw new Error(pdfError)
  }
}
