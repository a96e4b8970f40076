import { resource } from './resource.ts'
import { useStore } from './store.ts'

/** All that makes itself heard now, such as a session or a video. The background music keeps quiet meanwhile. */
const speakers = new Set<symbol>()

function settle() {
  const { music, music_switch } = useStore.getState()
  if (music_switch && !speakers.size)
    music?.play().catch(() => {}) // refused until the patient has clicked somewhere
  else music?.pause()
}

/** Silences the background music until the returned function is called. */
export function quietMusic() {
  const speaker = Symbol()
  speakers.add(speaker)
  settle()
  return () => {
    speakers.delete(speaker)
    settle()
  }
}

const randomTrack = () => resource(`music/music_${Math.floor(Math.random() * 5)}.mp3`)

export function startMusic() {
  const music = new Audio()
  music.preload = 'none'
  music.volume = 0.4
  music.src = randomTrack()
  music.addEventListener('ended', () => {
    music.src = randomTrack()
    settle()
  })
  useStore.getState().setBgm(music)
  useStore.subscribe((now, before) => {
    if (now.music_switch !== before.music_switch) settle()
  })
  settle()
  window.addEventListener('click', settle, { once: true })
}
