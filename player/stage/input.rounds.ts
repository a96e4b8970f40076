import { expect } from '@playwright/test'
import type { Rounds } from '../../test/play.ts'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'
import { test } from '../../test/without-browser/page.ts'
import type { Sprite } from './actor.ts'

test.use(smallScreen)

const won = [
  ...['gabor_ztycs', 'jq_dsz', 'jq_fwxsz', 'jq_llk', 'jq_ydw', 'jq_zcy', 'jx_jxwxmd', 'lt_csd', 'lt_lq'],
  ...['lt_zjqe', 'rh_rhzxt', 'rh_wxg', 'rh_zsz', 'tsa_pxzm', 'tsa_zxt'],
]
const lost = ['jq_xfk', 'rh_ksd', 'tsa_ydsj', 'tsa_zxt']

for (const [how, games] of Object.entries({ won, lost })) {
  for (const game of games) {
    test(`${game}, ${how}: whoever clicks everything six times plays as well as others`, async ({ page }) => {
      const { default: play } = (await import(`../games/${game.split('_')[0]}/${game}/play.ts`)) as { default: Rounds }
      const player = await Player.start(page, prescription(game), { fps: 1 })
      const press = player.press.bind(player)
      player.press = async (...at) => {
        for (let click = 0; click < 6; click++) {
          await press(...at)
          await player.run(150)
        }
        await player.run(350)
      }
      await (how === 'won' ? play.win(player) : play.lose(player))
      await player.untilGraded()
      const report = await player.state(({ game_data_details, game_grade_score: score }) => ({
        ...game_data_details,
        score,
      }))
      expect(report).toMatchObject(how === 'won' ? play.won : play.lost)
    })
  }
}

interface Hearing {
  heard: number[]
  options: { sprite: Sprite }[]
}

interface Hears {
  heard: string[]
}

test('of a double click most hear only the first press', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  await player.state(({ game }) => {
    const { running, visit } = game!
    const { heard } = Object.assign(running!, { heard: [] as string[] })
    const hear = (name: string) => () => heard.push(name)
    const once = () => {
      heard.push('once')
      visit.press(null, hear('new'), { wanted: () => true })
    }
    visit.press(null, once)
    visit.press(null, hear('left'), { wanted: ({ x }) => x < 100 })
    visit.press(null, hear('each'), { each: true })
    visit.release(null, hear('release'))
  })
  await player.run(100)
  const heard = () => player.game(({ heard }: Hears) => heard.splice(0))
  await player.press({ x: 10, y: 10 })
  expect(await heard()).toEqual(['once', 'left', 'each', 'release'])
  await player.press({ x: 10, y: 10 })
  expect(await heard()).toEqual(['left', 'each'])
  await player.run(500)
  await player.press({ x: 210, y: 10 })
  expect(await heard()).toEqual(['once', 'left', 'each', 'new', 'release'])
  await player.press({ x: 210, y: 10 })
  expect(await heard()).toEqual(['each', 'new'])
})

test('whoever has missed is heard at once, and whoever goes on clicking again and again', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  const edge = await player.state(({ game }) => {
    const { running, visit } = game!
    const { heard, options } = Object.assign(running!, { heard: [] as number[] }) as unknown as Hearing
    const { sprite } = options[0]
    visit.press(sprite, () => heard.push(performance.now()))
    return { x: sprite.x + sprite.width / 2, y: sprite.y }
  })
  await player.press({ x: edge.x + 5, y: edge.y })
  for (let click = 0; click < 9; click++) {
    await player.run(300)
    await player.press({ x: edge.x - 5, y: edge.y })
  }
  const heard = await player.game(({ heard }: Hearing) => heard.map(at => Math.round(at - heard[0])))
  expect(heard).toEqual([0, 1200, 2400])
})

test('whoever clicks twice where it was meant once is heard with the next answer', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  await player.state(({ game }) => {
    const { running, visit } = game!
    const { heard } = Object.assign(running!, { heard: [] as number[] }) as unknown as Hearing
    visit.press(null, () => heard.push(performance.now()))
  })
  for (const pause of [250, 350, 250, 350, 400, 400]) {
    await player.press({ x: 10, y: 10 })
    await player.run(pause)
  }
  const heard = await player.game(({ heard }: Hearing) => heard.map(at => Math.round(at - heard[0])))
  expect(heard).toEqual([0, 600, 1200, 1600])
})

interface Place {
  x: number
  y: number
}

test('jq_zcy: whoever has clicked beside a difference may correct that at once', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zcy'), { fps: 1 })
  const [beside, inside] = await player.state(({ game }) => {
    const { input, running } = game!
    const { places } = running as unknown as { places: { right: Place; differs: boolean }[] }
    const { right } = places.find(({ differs }) => differs)!
    let x = right.x
    while (input.actorAt({ x, y: right.y }) === (right as unknown)) x++
    return [x + 3, x - 5].map(x => ({ x, y: right.y }))
  })
  await player.press(beside)
  await player.run(250)
  await player.press(inside)
  expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject({ right: 1, wrong: 1 })
})

test('jx_fxddd: whoever closes the menu with a click beats on at that place', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_fxddd'), { fps: 1 })
  await player.press({ x: 10, y: 10 }, { button: 'right' })
  await player.frame.evaluate(() => {
    const place = { pointerType: 'mouse', pointerId: 1, clientX: 500, clientY: 300, bubbles: true }
    document.querySelector('#start')!.dispatchEvent(new window.PointerEvent('pointerdown', place))
  })
  await player.frame.locator('#start').click()
  await player.run(200)
  await player.press({ x: 500, y: 300 })
  expect(await player.game(({ flying }: { flying: boolean }) => flying)).toBe(true)
})

test('jq_txsb: a double click on the arrow turns over no card that comes up beneath it', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_txsb'), { fps: 1 })
  // Then there is one.
  await player.loadDice(1)
  for (let person = 0; person < 2; person++) {
    await player.run(500)
    for (let click = 0; click < 2; click++) await player.press({ x: 514, y: 354 })
  }
  const seen = await player.game(({ cards, open }: { cards: unknown[]; open?: unknown }) => ({
    cards: cards.length,
    isOpen: !!open,
  }))
  expect(seen).toEqual({ cards: 4, isOpen: false })
})

/** Notes in the running game what it hears anywhere. */
const listen = (player: Player) =>
  player.state(({ game }) => {
    const { running, visit } = game!
    const { heard } = Object.assign(running!, { heard: [] as string[] })
    visit.press(null, ({ by }) => heard.push(`press by ${by}`))
    visit.release(null, () => heard.push('release'))
  })

test('a touch that the system takes away has no verdict', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  await listen(player)
  player.by = 'finger'
  await player.hold({ x: 10, y: 10 })
  await player.frame.evaluate(() =>
    dispatchEvent(new window.PointerEvent('pointercancel', { pointerType: 'touch', pointerId: 2 })),
  )
  await player.letGo()
  expect(await player.game(({ heard }: Hears) => heard)).toEqual(['press by finger'])
})

test('a pen steers what fingers do', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  await listen(player)
  await player.frame.evaluate(() => {
    const pen = { pointerType: 'pen', pointerId: 5, clientX: 10, clientY: 10, bubbles: true }
    document.querySelector('#game canvas')!.dispatchEvent(new window.PointerEvent('pointerdown', pen))
  })
  expect(await player.game(({ heard }: Hears) => heard)).toEqual(['press by finger'])
})

/** Another hand touches the glass, and stays there. */
const touch = (player: Player, clientX: number, clientY: number, type = 'pointerdown') =>
  player.frame.evaluate(
    ({ type, ...place }) => {
      const hand = { pointerType: 'touch', pointerId: 7, ...place, bubbles: true }
      document.querySelector('#game canvas')!.dispatchEvent(new window.PointerEvent(type, hand))
    },
    { type, clientX, clientY },
  )

test.describe('a hand that only rests leaves the game to the other', () => {
  test.use({ hasTouch: true })

  test('jx_hzgq: but a finger that builds the bridge holds still, and does so to the end', async ({ page }) => {
    const player = await Player.start(page, prescription('jx_hzgq'), { fps: 1 })
    await player.hold({ x: 500, y: 300 })
    await player.run(1100)
    await touch(player, 5, 300)
    await player.letGo()
    expect(await player.game(({ state }: { state: string }) => state)).toBe('walks')
  })

  test('where nothing is', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_dcd'), { fps: 1 })
    await touch(player, 5, 300)
    const [egg] = await player.game(({ eggs }: { eggs: Set<{ centerX: number; centerY: number }> }) =>
      [...eggs].map(({ centerX: x, centerY: y }) => ({ x, y })),
    )
    await player.press(egg)
    expect(await player.state(({ game_data_details }) => game_data_details.right)).toBe(1)
  })

  test('beside the dots, which is a miss', async ({ page }) => {
    const player = await Player.start(page, prescription('jx_jxwxmd'), { fps: 1 })
    await player.run(2500)
    await touch(player, 5, 300)
    const dot = await player.game(({ dots: [{ sprite }] }: { dots: { sprite: Sprite }[] }) => ({
      x: sprite.x,
      y: sprite.y,
    }))
    await player.press(dot)
    expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject({ right: 1, wrong: 1 })
  })

  test('where any place counts, though it creeps', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
    await listen(player)
    await touch(player, 5, 300)
    for (let y = 300; y < 340; y += 4) {
      await player.run(300)
      await touch(player, 5, y, 'pointermove')
    }
    await player.press({ x: 500, y: 10 })
    const heard = await player.game(({ heard }: Hears) => heard)
    expect(heard).toEqual(['press by finger', 'press by finger', 'release'])
  })
})
