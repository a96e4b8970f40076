import { CheckOutlined } from '@ant-design/icons'
import { Radio, Switch } from 'antd'
import { type ReactNode, useEffect, useState } from 'react'
import { languageCodes } from '../../../player/core/languages.ts'
import { PlatformInfo } from '../../core/platform.ts'
import { rewardIcons } from '../../core/rewardIcons.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { inPalette, palette } from '../../core/themes.ts'
import { Page } from '../../layout/Page.tsx'
import './settings.css'

/** A 3-D display isn't offered on a Mac, nor before the system is known. */
function useHas3dDisplay() {
  const [has, setHas] = useState(false)
  useEffect(() => {
    PlatformInfo.os.then(os => setHas(os.toLowerCase() !== 'mac'))
  }, [])
  return has
}

/** Every change counts, and is kept, at once. */
export default function SettingsPage() {
  const texts = useTexts()
  const { setting } = texts
  const store = useStore()
  const has3dDisplay = useHas3dDisplay()

  function changeCaring(on: boolean) {
    store.setCaringModel(on)
    store.setThemeColor(inPalette(store.themecolor, on))
  }

  return (
    <Page title={texts.index.sider.setting} className="settings">
      <Setting name={setting.music}>
        <Switch aria-label={setting.music} checked={store.music_switch === 1} onChange={store.setMusic} />
      </Setting>
      <Setting name={setting.sound}>
        <Switch aria-label={setting.sound} checked={store.down_music_switch} onChange={store.setDownMusic} />
      </Setting>
      <Setting name={setting.color}>
        {palette(store.caringModel).map(color => (
          <button
            key={color}
            type="button"
            className="swatch"
            style={{ background: color }}
            aria-label={color}
            aria-pressed={color === store.themecolor}
            onClick={() => store.setThemeColor(color)}
          >
            {color === store.themecolor && <CheckOutlined />}
          </button>
        ))}
      </Setting>
      <Setting name={setting.icon}>
        {rewardIcons.map(({ picture, name }, icon) => (
          <button
            key={picture}
            type="button"
            className="reward"
            aria-label={name}
            aria-pressed={icon === store.game_grade_icon}
            onClick={() => store.setGradeIcon(icon)}
          >
            <img src={picture} alt="" />
          </button>
        ))}
      </Setting>
      <Setting name={setting.lang}>
        <Radio.Group
          value={store.game_lang}
          onChange={event => store.setLan(event.target.value)}
          options={languageCodes.map(value => ({ value, label: setting.game_lang[value] }))}
        />
      </Setting>
      <Setting name={setting.threeD}>
        <Radio.Group
          value={store.game_3d}
          onChange={event => store.set3d(event.target.value)}
          options={setting.game_3d.slice(0, has3dDisplay ? 3 : 2).map((label, value) => ({ value, label }))}
        />
      </Setting>
      <Setting name={setting.easyMode}>
        <Switch aria-label={setting.easyMode} checked={store.caringModel} onChange={changeCaring} />
      </Setting>
    </Page>
  )
}

const Setting = ({ name, children }: { name: string; children: ReactNode }) => (
  <div className="setting">
    <fieldset>
      <legend>{name}</legend>
      <div>{children}</div>
    </fieldset>
  </div>
)
