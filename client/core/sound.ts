import { resource } from './resource.ts'
import { useStore } from './store.ts'

/** All that makes itself heard now, such as a session or a video. The background music keeps quiet meanwhile. */
const speakers = new Set<symbol>()

function settle() {
  const { music, music_switch } = useStore.getState()
  if (!music) return
  if (!music_switch || speakers.size) return music.pause()
  // Not earlier: some browsers fetch a track as soon as they know it.
  music.src ||= randomTrack()
  music.play().catch(() => {}) // refused until the patient has clicked somewhere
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
  music.volume = 0.4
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
