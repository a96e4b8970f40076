import { CaretRightFilled, PauseOutlined, ReloadOutlined } from '@ant-design/icons'
import { useEffect, useRef, useState } from 'react'
import { resource } from '../../core/resource.ts'
import { quietMusic } from '../../core/sound.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import { closeVoice } from './state.ts'

interface MyVideoProps {
  /** The game's name for the patient. */
  title: string
  gameName: string
  gameUrl: string
  /** The eye and the game's place, such as "left0": the same game may have a film for each eye. */
  gameEye: string
}

/** A game's picture and name, which open its film. */
export function MyVideo({ title, gameName, gameUrl, gameEye }: MyVideoProps) {
  const [isOpen, setOpen] = useState(false)
  const [hasPoster, setHasPoster] = useState(true)
  const poster = resource(`video-poster/${gameName}.png`)
  return (
    <>
      <button type="button" className="poster" onClick={() => setOpen(true)}>
        {hasPoster ? <img src={poster} alt="" onError={() => setHasPoster(false)} /> : <span className="no-picture" />}
        <CaretRightFilled aria-hidden />
        <strong>{title}</strong>
      </button>
      <MyModal className="film-dialog" title={title} showModal={isOpen} handleCancel={() => setOpen(false)}>
        <Film id={gameName + gameEye} address={gameUrl} poster={hasPoster ? poster : undefined} />
      </MyModal>
    </>
  )
}

/** Films that are no MP4 files come as a stream. */
async function openFilm(film: HTMLVideoElement, address: string, signal: AbortSignal) {
  if (address.endsWith('mp4')) {
    film.src = address
    return
  }
  const { default: Hls } = await import('hls.js')
  if (signal.aborted) return
  if (!Hls.isSupported()) {
    film.src = address // iPhones play streams by themselves
    return
  }
  const stream = new Hls()
  signal.addEventListener('abort', () => stream.destroy())
  stream.on(Hls.Events.ERROR, (_, { fatal }) => fatal && film.dispatchEvent(new Event('error')))
  // In some browsers `autoPlay` starts no streams.
  stream.on(Hls.Events.MANIFEST_PARSED, () => film.play().catch(() => {}))
  stream.loadSource(address)
  stream.attachMedia(film)
}

function Film({ id, address, poster }: { id: string; address: string; poster?: string }) {
  const film = useRef<HTMLVideoElement>(null)
  const [state, setState] = useState<'playing' | 'paused' | 'ended' | 'failed'>('paused')
  const [seconds, setSeconds] = useState(0)
  const { error, play, pause } = useTexts().train.video

  useEffect(() => {
    const letMusicPlay = quietMusic()
    closeVoice()
    const closing = new AbortController()
    openFilm(film.current!, address, closing.signal)
    return () => {
      closing.abort()
      letMusicPlay()
    }
  }, [address])

  const toggle = () => {
    if (!film.current!.paused) film.current!.pause()
    else film.current!.play().catch(() => {}) // onError tells of a film that can't be played
  }
  return (
    <div className="film">
      {/* biome-ignore lint/a11y/useMediaCaption: the films show how to play and say nothing */}
      <video
        ref={film}
        id={id}
        poster={poster}
        preload="auto"
        autoPlay
        playsInline
        onClick={toggle}
        onPlay={() => setState('playing')}
        onPause={() => setState('paused')}
        onEnded={() => setState('ended')}
        onError={() => setState('failed')}
        onTimeUpdate={() => setSeconds(Math.floor(film.current!.currentTime))}
      />
      {state === 'failed' && <p role="alert">{error}</p>}
      {state !== 'failed' && (
        <button type="button" className={state} aria-label={state === 'playing' ? pause : play} onClick={toggle}>
          {{ playing: <PauseOutlined />, paused: <CaretRightFilled />, ended: <ReloadOutlined /> }[state]}
        </button>
      )}
      <time>
        {Math.floor(seconds / 60)}:{String(seconds % 60).padStart(2, '0')}
      </time>
    </div>
  )
}
