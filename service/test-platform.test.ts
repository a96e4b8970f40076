import { afterEach, expect, it, test, vi } from 'vitest'
import { loginPassword } from '../client/core/loginPassword.ts'
import { settings } from '../client/core/settings.ts'

afterEach(() => {
  vi.unstubAllEnvs()
  vi.unstubAllGlobals()
  vi.resetModules()
})

async function ask(call: string, fields: Record<string, string>) {
  const { testPlatform } = await import('./test-platform.ts')
  return testPlatform.request(`/hospital/gametest.php/gamecontent/${call}?${new URLSearchParams(fields)}`)
}

const login = { auth_user: 'staff', auth_pw: loginPassword('staff', 'demo', settings.salt) }

test('nobody sees the catalogue without a login, and it has all that a run needs', async () => {
  expect(await (await ask('game', { groupid: '1', auth_user: 'staff' })).json()).toMatchObject({ ret: 1, data: null })
  const answer = async (call: string, fields: Record<string, string>) =>
    (await (await ask(call, { ...fields, ...login })).json()).data
  expect(await answer('game', { groupid: '1' })).toContainEqual({
    sname: 'jx_md',
    lname: '追光圆点',
    help: expect.stringContaining('<b>'),
  })
  const patterns = async (groupid: string): Promise<{ pid: string; sname: string }[]> => answer('pattern', { groupid })
  const all = (await patterns('1')).map(({ sname }) => sname)
  expect(all).toHaveLength(81)
  const parting = await patterns('25')
  expect(all.filter(id => !parting.some(({ sname }) => sname === id))).toEqual(['hx2', 'hx5', 'hx8'])
  const { pid } = parting.find(({ sname }) => sname === 'hx1')!
  expect(await answer('parameter', { pid })).toEqual(
    Array(16).fill({ timerate: '60', spatialrate: '40' }).fill({ timerate: '60', spatialrate: '80' }, 0, 3),
  )
})

it('asks a test service elsewhere in place of the page, over HTTPS only', async () => {
  const fetch = vi.fn(async (_: URL) => new Response('harm({"ret":0})'))
  vi.stubGlobal('fetch', fetch)
  vi.stubEnv('VITE_RELAYED_TEST_SERVICE', 'https://test.example/')
  expect(await (await ask('game', { groupid: '1', ...login })).text()).toBe('harm({"ret":0})')
  expect(String(fetch.mock.calls[0][0])).toBe(
    `https://test.example/netserver/hospital/gametest.php/gamecontent/game?groupid=1&auth_user=staff&auth_pw=${login.auth_pw}`,
  )
  vi.resetModules()
  vi.stubEnv('VITE_RELAYED_TEST_SERVICE', 'http://test.example/')
  expect((await ask('game', login)).status).toBe(500)
  expect(fetch).toHaveBeenCalledOnce()
})
