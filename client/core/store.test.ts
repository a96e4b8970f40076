import { expect, test } from 'vitest'
import { gradeIcons } from '../../player/core/grade-icons.ts'
import { kept, openWindow } from './testing.ts'
import { VersionConfig } from './version.ts'

async function open(records?: Parameters<typeof openWindow>[0]) {
  openWindow(records)
  return (await import('./store.ts')).useStore
}

test('a window starts with defaults, or with what older records hold', async () => {
  expect((await open()).getState()).toMatchObject({
    isLogin: false,
    game_3d: 0,
    game_grade_icon: 0,
    music_switch: 0,
    down_music_switch: true,
    game_lang: 'cn',
    caringModel: true,
    themecolor: '#00823B',
    current_assets_version: VersionConfig.current_assets_version,
  })
  const LMVInfo = { game3d: '1', gameIcon: '', gameMusic: '1', downMusic: 'no', gameLang: 'en', caringModel: 'no' }
  expect((await open({ LMVInfo })).getState()).toMatchObject({
    game_3d: 1,
    game_grade_icon: 0,
    music_switch: 1,
    down_music_switch: false,
    game_lang: 'en',
    caringModel: false,
    themecolor: '#38BB54',
  })
})

test('a colour that was stored in the other mode gives way to its theme’s colour in this mode', async () => {
  const colorWith = async (LMVInfo: object) => (await open({ LMVInfo })).getState().themecolor
  expect(await colorWith({ themecolor: '#EC6D71' })).toBe('#E95672')
  expect(await colorWith({ themecolor: '#E95672', caringModel: 'no' })).toBe('#EC6D71')
  expect(await colorWith({ themecolor: '#1E1E1E' })).toBe('#1E1E1E')
})

test('colour and caring mode are kept only once there is a record, all other settings at once', async () => {
  const { setThemeColor, setCaringModel, setLan } = (await open()).getState()
  setThemeColor('#00A497')
  setCaringModel(false)
  expect(kept()).toBeNull()
  setLan('tw')
  setCaringModel(false)
  expect(kept()).toEqual({ gameLang: 'tw', caringModel: 'no' })
})

test('a score that an older version kept belongs to who logged in last, whoever logs in next', async () => {
  const last_score = { score: 120, precision: 2 }
  const { getState } = await open({ LMVInfo: { username: 1001, last_score } })
  getState().setLMVInfo({ ...getState().LMVInfo, username: 'tom' })
  expect(kept().last_score).toEqual([{ username: '1001', report_data: [], ...last_score }])
})

test('settings that another window has changed are not written over', async () => {
  const { getState } = await open({ LMVInfo: { username: 'mei' } })
  const last_score = [{ username: 'mei', score: 9, precision: 1, report_data: [] }]
  localStorage.setItem('LMVInfo', JSON.stringify({ username: 'mei', last_score }))
  window.dispatchEvent(Object.assign(new Event('storage'), { key: 'LMVInfo' }))
  getState().set3d(1)
  expect(kept()).toEqual({ username: 'mei', last_score, game3d: 1 })
})

test('a damaged record keeps nobody out', async () => {
  openWindow()
  localStorage.setItem('LMVInfo', '{"username":')
  const { useStore } = await import('./store.ts')
  expect(useStore.getState().LMVInfo).toBeUndefined()

  const LMVInfo = { gameLang: 'zh', game3d: 'undefined', gameIcon: 'NaN', last_score: '' }
  expect((await open({ LMVInfo })).getState()).toMatchObject({
    game_lang: 'cn',
    game_3d: 0,
    game_grade_icon: 0,
    LMVInfo: { last_score: [] },
  })
  for (const gameIcon of [gradeIcons.length, -1, 1.5]) {
    expect((await open({ LMVInfo: { gameIcon } })).getState().game_grade_icon, `icon ${gameIcon}`).toBe(0)
  }
  const last_score = { score: 120, precision: 2, report_data: null }
  expect((await open({ LMVInfo: { username: 'mei', last_score } })).getState().LMVInfo?.last_score).toEqual([
    { username: 'mei', score: 120, precision: 2, report_data: [] },
  ])
})

test('a login record of an older version counts, with its gaps filled, but not one that names nobody', async () => {
  const userInfo = { username: 'mei', verifyKey: 'key', popup_notice: null, recipe: { status: '2' } }
  expect((await open({ userInfo })).getState()).toMatchObject({
    isLogin: true,
    userInfo: {
      username: 'mei',
      verifyKey: 'key',
      popup_notice: [],
      recipe: { status: 2, content: { train_alert: '' } },
    },
  })
  expect((await open({ userInfo: { verifyKey: 'key' } })).getState()).toMatchObject({ isLogin: false, userInfo: {} })
})

test('without a login record nothing of the login is left', async () => {
  const { getState } = await open({ userInfo: { username: 'mei' } })
  getState().setAuth({ username: 'mei', password: 'x' })
  getState().setUserInfo('')
  expect(getState()).toMatchObject({ isLogin: false, auth: '', userInfo: {} })
  expect(sessionStorage.getItem('userInfo')).toBeNull()
})
