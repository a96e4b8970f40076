import { SwapOutlined } from '@ant-design/icons'
import { Button } from 'antd'
import { useState } from 'react'
import type { Recipe } from '../../core/loginRecord.ts'
import { RichText } from '../../core/RichText.tsx'
import { useTexts } from '../../core/texts/index.ts'
import { MyVideo } from './MyVideo.tsx'

/** Short films of the session's games. If each eye has its own games, a button switches between the two eyes. */
export function Videos({ prescription }: { prescription: Recipe['content'] }) {
  const { video, train } = useTexts().train
  const [wantsSecond, setWantsSecond] = useState(false)
  const { train_eye, game_filename0, game_name0, game_help0, game_vedio0 } = prescription
  const { game_filename1, game_name1, game_help1, game_vedio1 } = prescription
  const halves = [
    { eye: 'right', games: game_filename0, names: game_name0, helps: game_help0, addresses: game_vedio0 },
    { eye: 'left', games: game_filename1, names: game_name1, helps: game_help1, addresses: game_vedio1 },
  ].filter(({ games }) => games.some(Boolean))
  const videoKey = wantsSecond && halves.length > 1 ? 1 : 0
  const firstEye = train_eye === 'RIGHT_THEN_LEFT' ? 'RIGHT' : train_eye
  const changeVideo = () => setWantsSecond(!wantsSecond)

  return (
    <div className="videos" id="videos">
      <h2>
        {train.eye[videoKey ? 'LEFT' : firstEye]}
        {video.title}
        {halves.length > 1 && (
          <Button shape="round" icon={<SwapOutlined aria-hidden />} onClick={changeVideo}>
            {video.changeBtn[videoKey]}
          </Button>
        )}
      </h2>
      <div className="halves">
        {halves.map(({ eye, games, names, helps, addresses }, half) => (
          <ul key={eye} style={{ translate: `${-100 * videoKey}%` }} inert={half !== videoKey}>
            {games.map(
              (game, place) =>
                game && (
                  <li key={game}>
                    <div className="game">
                      <MyVideo title={names[place]} gameName={game} gameUrl={addresses[place]} gameEye={eye + place} />
                      <RichText html={helps[place] ?? ''} />
                    </div>
                  </li>
                ),
            )}
          </ul>
        ))}
      </div>
    </div>
  )
}
