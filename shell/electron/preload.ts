import { contextBridge, ipcRenderer } from 'electron'
import { mirror } from '../mirror.ts'

const ask = (name: string, args: unknown[]) => ipcRenderer.invoke('call', name, args)

function on(name: string, listener: (report: never) => void) {
  const hear: Parameters<typeof ipcRenderer.on>[1] = (_, reported, report) =>
    reported === name && listener(report as never)
  ipcRenderer.on('report', hear)
  return () => ipcRenderer.off('report', hear)
}

contextBridge.exposeInMainWorld('shell', mirror(ipcRenderer.sendSync('outline'), ask, on))
