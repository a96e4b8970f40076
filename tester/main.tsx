import { ConfigProvider, message } from 'antd'
import zhCN from 'antd/locale/zh_CN'
import { createRoot } from 'react-dom/client'
import '../client/core/browserTranslation.ts'
import { GameTester, type HostConfig, listen } from './host.ts'
import { TestPlatform } from './TestPlatform.tsx'
import '../client/core/contrast.css'
import './style.css'

const root = createRoot(document.getElementById('root')!)
let visits = 0

/** Opens the page for its host, from the beginning. */
function LMVPlayerInit(config: HostConfig) {
  GameTester.test_mode = Number(config.test_mode ?? 0)
  GameTester.test_source = Number(config.test_source ?? 0)
  root.render(
    <ConfigProvider
      locale={zhCN}
      button={{ autoInsertSpace: false }}
      theme={{
        token: {
          colorPrimary: '#00823b',
          colorLink: '#00823b',
          fontFamily: 'inherit',
          // For people who want less motion, Ant Design's parts have none.
          motion: !matchMedia('(prefers-reduced-motion: reduce)').matches,
        },
      }}
    >
      <TestPlatform key={visits++} {...config} />
    </ConfigProvider>,
  )
}

function LMVSetOrientation(value: number | string) {
  GameTester.game_orientation = Number.parseInt(String(value), 10)
}

// The player looks for `GameTester`, phones call the functions.
Object.assign(window, { GameTester, LMVPlayerInit, LMVSetOrientation })

message.config({ maxCount: 1 })
listen(LMVPlayerInit)
LMVPlayerInit({ test_mode: '0' })
