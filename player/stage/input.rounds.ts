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

test('of a double click most handlers hear only the first press', async ({ page }) => {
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

test('a click right after a miss is heard, and of endless clicking one now and then', async ({ page }) => {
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

test('after an accidental double click the next answer is heard', async ({ page }) => {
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

/** Opens the menu, and closes it with a click at this place in the window. */
async function closeMenu(player: Player, { x, y }: Place) {
  await player.press({ x: 10, y: 10 }, { button: 'right' })
  await player.frame.evaluate(
    place => document.querySelector('#start')!.dispatchEvent(new window.PointerEvent('pointerdown', place)),
    { pointerType: 'mouse', pointerId: 1, clientX: x, clientY: y, bubbles: true },
  )
  await player.frame.locator('#start').click()
}

test('jx_fxddd: after a click that closes the menu, the next one at that place beats the wings', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_fxddd'), { fps: 1 })
  await closeMenu(player, { x: 500, y: 300 })
  await player.run(200)
  await player.press({ x: 500, y: 300 })
  expect(await player.game(({ flying }: { flying: boolean }) => flying)).toBe(true)
})

for (const game of ['jq_fp', 'jx_zxt']) {
  /** For each animal or picture, the place of one card that hides it. */
  const places = (player: Player) =>
    player.state(({ game }) => {
      const { cards, dots } = game!.running as unknown as {
        cards?: { animal: number; cover: Sprite }[]
        dots?: { picture: number; sprite: Sprite }[]
      }
      const all = cards?.map(({ animal, cover }) => [animal, cover] as const)
      const found = new Map(all ?? dots!.map(({ picture, sprite }) => [picture, sprite] as const))
      return [...found.values()].map(({ centerX: x, centerY: y }) => ({ x, y }))
    })
  const open = (player: Player) => player.game(({ open }: { open: unknown[] }) => open.length)

  test(`${game}: a double click that closes the menu turns over nothing beneath it`, async ({ page }) => {
    const player = await Player.start(page, prescription(game), { fps: 1 })
    const [place] = await places(player)
    await closeMenu(player, place)
    await player.run(150)
    await player.press(place)
    expect(await open(player)).toBe(0)
    await player.run(500)
    await player.press(place)
    expect(await open(player)).toBe(1)
  })

  test(`${game}: whoever keeps clicking a third card opens it once the first two are covered`, async ({ page }) => {
    const player = await Player.start(page, prescription(game), { fps: 1 })
    const [first, second, third] = await places(player)
    await player.press(first)
    await player.press(second)
    do {
      await player.run(300)
      const covered = (await open(player)) === 0
      await player.press(third)
      expect(await open(player)).toBe(covered ? 1 : 2)
    } while ((await open(player)) === 2)
  })

  test(`${game}: a palm that slides as it lands on a card leaves the next card to the finger`, async ({ page }) => {
    const player = await Player.start(page, prescription(game), { fps: 1 })
    const [first, second] = await places(player)
    player.by = 'finger'
    await player.hold(first)
    await player.move({ x: first.x + 60, y: first.y })
    await player.run(1500)
    await player.touch('down', second, { id: 7 })
    expect(await open(player)).toBe(2)
  })
}

test('jq_txsb: a double click on the arrow turns over no card that comes up beneath it', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_txsb'), { fps: 1 })
  // With this seed for `Math.random` a card comes up where the arrow was.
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

/** Notes in the running game every press and release that it hears. */
const listen = (player: Player) =>
  player.state(({ game }) => {
    const { running, visit } = game!
    const { heard } = Object.assign(running!, { heard: [] as string[] })
    visit.press(null, ({ by }) => heard.push(`press by ${by}`))
    visit.release(null, () => heard.push('release'))
  })

test('a touch that the system takes away is not judged', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  await listen(player)
  player.by = 'finger'
  await player.hold({ x: 10, y: 10 })
  await player.touch('cancel', { x: 10, y: 10 })
  await player.letGo()
  expect(await player.game(({ heard }: Hears) => heard)).toEqual(['press by finger'])
})

test('jq_zlyb: a dragged picture goes back when the system takes the finger away, but not when it takes a palm', async ({
  page,
}) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  const option = () =>
    player.game(({ options: [{ sprite }] }: Hearing) => ({ x: Math.round(sprite.x), y: Math.round(sprite.y) }))
  const takeAway = async (id: number) => {
    await player.touch('cancel', { x: 10, y: 10 }, { id })
    await player.frame.evaluate(() => {
      document.querySelector('#game canvas')!.dispatchEvent(new window.Event('touchcancel', { bubbles: true }))
    })
    await player.run(500)
  }
  player.by = 'finger'
  const home = await option()
  await player.hold(home)
  await player.touch('down', { x: 10, y: 10 }, { id: 7 })
  await player.move({ x: home.x + 90, y: home.y })
  await takeAway(7)
  expect(await option()).toEqual({ ...home, x: home.x + 90 })
  await takeAway(2)
  expect(await option()).toEqual(home)
})

test('a pen counts as a finger', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  await listen(player)
  await player.touch('down', { x: 10, y: 10 }, { by: 'pen' })
  expect(await player.game(({ heard }: Hears) => heard)).toEqual(['press by finger'])
})

test.describe('of several hands on the glass one plays', () => {
  test.use({ hasTouch: true })

  /** A hand comes down somewhere, moves by some pixels or is lifted; then `ms` pass. */
  type Deed = [
    hand: 'thumb' | 'finger' | 'palm' | 'pen',
    does: 'A' | 'B' | 'edge' | 'corner' | 'lifted' | number,
    ms: number,
  ]

  const hands: Record<string, { deeds: Deed[]; heard: string }> = {
    'two thumbs that tap in turn are both heard, though the first is lifted late': {
      deeds: [
        ['thumb', 'A', 200],
        ['finger', 'B', 40],
        ['thumb', 'lifted', 100],
        ['finger', 'lifted', 0],
      ],
      heard: 'A, A let go, B, B let go',
    },
    'a second finger of the same hand that touches another thing changes nothing': {
      deeds: [
        ['finger', 'A', 60],
        ['thumb', 'B', 50],
        ['finger', 'lifted', 20],
        ['thumb', 'lifted', 0],
      ],
      heard: 'A, A let go',
    },
    'a finger that touches the edge at the end of another’s long tap changes nothing': {
      deeds: [
        ['finger', 'A', 300],
        ['thumb', 'edge', 50],
        ['finger', 'lifted', 20],
        ['thumb', 'lifted', 0],
      ],
      heard: 'A, A let go',
    },
    'a finger that slides beside a thing while another taps it changes nothing': {
      deeds: [
        ['finger', 'A', 60],
        ['thumb', 'edge', 20],
        ['thumb', 30, 20],
        ['finger', 'lifted', 20],
        ['thumb', 'lifted', 0],
      ],
      heard: 'A, A let go',
    },
    'a finger presses its button though the palm has come down just before': {
      deeds: [
        ['palm', 'edge', 60],
        ['finger', 'A', 60],
        ['finger', 'lifted', 60],
        ['palm', 'lifted', 0],
      ],
      heard: 'elsewhere, A, A let go',
    },
    'a finger can press anywhere while the palm only creeps': {
      deeds: [
        ['palm', 'edge', 600],
        ['palm', 9, 600],
        ['palm', 9, 600],
        ['palm', 9, 600],
        ['palm', 9, 600],
        ['finger', 'corner', 60],
        ['finger', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere, elsewhere let go',
    },
    'a button stays pressed while the other hand brushes the edge': {
      deeds: [
        ['thumb', 'A', 1500],
        ['palm', 'edge', 100],
        ['palm', 'lifted', 100],
        ['thumb', 'lifted', 0],
      ],
      heard: 'A, A let go',
    },
    'whoever aims isn’t disturbed by a hand that brushes the edge': {
      deeds: [
        ['finger', 'corner', 500],
        ['palm', 'edge', 100],
        ['palm', 'lifted', 100],
        ['finger', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere let go',
    },
    'a finger that comes after the palm is heard from where it came down, as soon as it moves': {
      deeds: [
        ['palm', 'edge', 300],
        ['finger', 'corner', 100],
        ['finger', 30, 100],
        ['finger', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere, elsewhere let go',
    },
    'two thumbs that swipe in turn are both heard, though the first is lifted late': {
      deeds: [
        ['thumb', 'edge', 60],
        ['thumb', 30, 200],
        ['finger', 'corner', 40],
        ['thumb', 'lifted', 60],
        ['finger', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere let go, elsewhere, elsewhere let go',
    },
    'whoever leads something keeps hold of it, though another finger taps a button': {
      deeds: [
        ['finger', 'edge', 60],
        ['finger', 30, 1500],
        ['thumb', 'A', 60],
        ['thumb', 'lifted', 60],
        ['finger', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere let go',
    },
    'a pen writes though the palm came down first and a thumb taps a button later': {
      deeds: [
        ['palm', 'edge', 60],
        ['pen', 'corner', 500],
        ['thumb', 'A', 60],
        ['pen', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere, elsewhere let go',
    },
    'a finger whose release went missing lets go as it presses again': {
      deeds: [
        ['finger', 'A', 1200],
        ['finger', 'A', 60],
        ['finger', 'lifted', 0],
      ],
      heard: 'A, A let go, A, A let go',
    },
    'a finger that has pressed before leads on when it moves again, but that’s no new press': {
      deeds: [
        ['thumb', 'edge', 1100],
        ['finger', 'corner', 60],
        ['thumb', 30, 60],
        ['thumb', 'lifted', 60],
        ['finger', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere',
    },
    'a thumb that has long rested on a button gives way to a finger that moves': {
      deeds: [
        ['thumb', 'A', 1200],
        ['finger', 'edge', 60],
        ['finger', 30, 60],
        ['finger', 'lifted', 60],
        ['thumb', 'lifted', 0],
      ],
      heard: 'A, elsewhere, elsewhere let go',
    },
    'a palm that shifts when the finger has gone presses nothing': {
      deeds: [
        ['finger', 'A', 100],
        ['palm', 'edge', 300],
        ['finger', 'lifted', 60],
        ['palm', 30, 60],
        ['palm', 'lifted', 0],
      ],
      heard: 'A, A let go',
    },
    'a palm that has lain there for a while presses nothing when the finger is lifted': {
      deeds: [
        ['finger', 'edge', 500],
        ['palm', 'corner', 300],
        ['finger', 'lifted', 60],
        ['palm', 'lifted', 0],
      ],
      heard: 'elsewhere, elsewhere let go',
    },
  }

  for (const [title, { deeds, heard }] of Object.entries(hands)) {
    test(title, async ({ page }) => {
      const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
      const [A, B] = await player.state(({ game }) => {
        const { running, visit, windowPixel } = game!
        const { heard, titles } = Object.assign(running!, { heard: [] as string[] }) as unknown as Hears & {
          titles: { sprite: Sprite }[]
        }
        const listen = (name: string, on: Sprite | null) => {
          const isMeant = ({ actor }: { actor?: unknown }) => !on === !actor
          visit.press(on, press => isMeant(press) && heard.push(name), { each: true })
          visit.release(on, press => isMeant(press) && heard.push(`${name} let go`), { each: true })
        }
        listen('elsewhere', null)
        return ['A', 'B'].map((name, index) => {
          const { sprite } = titles[index]
          listen(name, sprite)
          return { x: sprite.x / windowPixel.x, y: sprite.y / windowPixel.y }
        })
      })
      const places = { A, B, edge: { x: 5, y: 300 }, corner: { x: 5, y: 570 } }
      const lies = new Map<string, Place>()
      for (const [hand, does, ms] of deeds) {
        const type = does === 'lifted' ? 'up' : typeof does === 'number' ? 'move' : 'down'
        const { x, y } = lies.get(hand) ?? places.edge
        const at = typeof does === 'number' ? { x: x + does, y } : does === 'lifted' ? { x, y } : places[does]
        lies.set(hand, at)
        const id = ['thumb', 'finger', 'palm', 'pen'].indexOf(hand)
        await player.touch(type, at, { id, by: hand === 'pen' ? 'pen' : 'touch' })
        await player.run(ms)
      }
      expect(await player.game(({ heard }: Hears) => heard.join(', '))).toBe(heard)
    })
  }

  test('whoever led something when the game paused holds up no other finger afterwards', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
    await listen(player)
    await player.touch('down', { x: 10, y: 300 }, { id: 1 })
    await player.touch('move', { x: 50, y: 300 }, { id: 1 })
    await player.state(({ game }) => {
      game!.pause('menu')
      game!.resume('menu')
    })
    await player.run(500)
    await player.touch('down', { x: 10, y: 10 }, { id: 2 })
    expect(await player.game(({ heard }: Hears) => heard)).toEqual(['press by finger', 'press by finger'])
  })

  test('jx_fxddd: two thumbs beat the wings in turn', async ({ page }) => {
    const player = await Player.start(page, prescription('jx_fxddd'), { fps: 1 })
    const beats: number[] = []
    for (const id of [1, 2, 1, 2]) {
      await player.touch('down', { x: 100 * id, y: 300 }, { id })
      beats.push(await player.game(({ beats }: { beats: number }) => beats))
      await player.run(40)
      await player.touch('up', { x: 0, y: 300 }, { id: 3 - id })
      await player.run(160)
    }
    expect(beats).toEqual([1, 1, 1, 1])
  })

  test('jq_wjpt: two thumbs turn the pieces in turn', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_wjpt'), { fps: 1 })
    type Game = { parts: { whole: Sprite }[] }
    const angles = () => player.game(({ parts }: Game) => parts.map(({ whole }) => whole.angle))
    const places = () => player.game(({ parts }: Game) => parts.map(({ whole }) => whole.x))
    const [first, second] = await player.state(({ game }) => {
      const { running, width, height, windowPixel } = game!
      const { parts } = running as unknown as Game
      return parts.slice(0, 2).map(({ whole }, k) => {
        Object.assign(whole, { x: width / 4, y: (height * (k + 1)) / 4 })
        return { x: whole.x / windowPixel.x, y: whole.y / windowPixel.y }
      })
    })
    const [one, other, ...rest] = await angles()
    await player.touch('down', first, { id: 1 })
    await player.run(200)
    await player.touch('down', second, { id: 2 })
    await player.run(40)
    await player.touch('up', first, { id: 1 })
    await player.run(100)
    await player.touch('up', second, { id: 2 })
    expect(await angles()).toEqual([one + 90, other + 90, ...rest])

    // A thumb that is lifted very late no longer moves the piece that it has turned.
    await player.run(500)
    await player.touch('down', first, { id: 1 })
    await player.run(200)
    await player.touch('down', second, { id: 2 })
    await player.touch('up', second, { id: 2 })
    const before = await places()
    await player.touch('move', { x: first.x + 50, y: first.y }, { id: 1 })
    expect(await places()).toEqual(before)
  })

  test('jx_hzgq: a finger builds the bridge to the end, though another hand touches the edge', async ({ page }) => {
    const player = await Player.start(page, prescription('jx_hzgq'), { fps: 1 })
    await player.hold({ x: 500, y: 300 })
    await player.run(1100)
    await player.touch('down', { x: 5, y: 300 }, { id: 7 })
    await player.letGo()
    expect(await player.game(({ state }: { state: string }) => state)).toBe('walks')
  })

  for (const game of ['jq_ftq', 'tsa_ftq']) {
    test(`${game}: the paddle follows the finger that leads it, though another one taps`, async ({ page }) => {
      const player = await Player.start(page, prescription(game), { fps: 1 })
      const paddle = () => player.game(({ paddle }: { paddle: Sprite }) => paddle.x)
      await player.hold({ x: 500, y: 300 })
      await player.move({ x: 560, y: 300 })
      await player.run(1500)
      const before = await paddle()
      await player.touch('down', { x: 5, y: 570 }, { id: 7 })
      await player.run(100)
      expect(await paddle()).toBe(before)
    })
  }

  test('jq_zlyb: a palm that slides over an empty place does not stop the finger’s drag', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
    const option = () => player.game(({ options: [{ sprite }] }: Hearing) => ({ x: sprite.x, y: sprite.y }))
    const home = await option()
    const slidePalm = (x: number) => player.touch('move', { x, y: 570 }, { id: 7 })
    const dragOn = async () => {
      await player.move({ x: home.x + 50, y: home.y })
      expect((await option()).x).toBeCloseTo(home.x + 50)
      await player.letGo()
      await player.run(1500)
    }

    await player.touch('down', { x: 5, y: 570 }, { id: 7 })
    await slidePalm(65)
    await player.run(1500)
    await player.hold(home)
    await dragOn()

    await player.hold(home)
    await player.run(1500)
    await slidePalm(5)
    await dragOn()
  })

  test('jx_jxwxmd: after one hand has missed the dots and slides on, the other can still hit one', async ({ page }) => {
    const player = await Player.start(page, prescription('jx_jxwxmd'), { fps: 1 })
    await player.run(2500)
    await player.touch('down', { x: 5, y: 300 }, { id: 7 })
    await player.touch('move', { x: 65, y: 300 }, { id: 7 })
    await player.run(200)
    const dot = await player.game(({ dots: [{ sprite }] }: { dots: { sprite: Sprite }[] }) => ({
      x: sprite.x,
      y: sprite.y,
    }))
    await player.press(dot)
    expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject({ right: 1, wrong: 1 })
  })
})
