import { useStore } from '../../core/store.ts'

const texts = {
  cn: {
    checking: '正在检查运行环境...',
    checkingEnv: '正在检查网络环境...',
    later: '以后再说',
    restart: '更新并重启',
    finish: '下载完成',
    downloadError: '下载文件错误，请重试',
  },
  tw: {
    checking: '正在檢查運行環境...',
    checkingEnv: '正在檢查網絡環境...',
    later: '以後再說',
    restart: '更新並重啟',
    finish: '下載完成',
    downloadError: '下載文件錯誤，請重試',
  },
  en: {
    checking: 'Checking the running environment...',
    checkingEnv: 'Checking the network environment...',
    later: 'Later',
    restart: 'Update and restart',
    finish: 'Downloaded',
    downloadError: 'Error downloading file, please try again',
  },
}

export const useUpdateTexts = () => texts[useStore(state => state.game_lang)]
export const currentUpdateTexts = () => texts[useStore.getState().game_lang]
