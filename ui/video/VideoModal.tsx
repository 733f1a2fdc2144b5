import {Overlay} from '../overlay/Overlay'
import {FullScreenVideo} from './FullScreenVideo'

type Props = {uri: string; onVideoEnd: () => void}

/** A video above all screens, until it has ended. */
export const VideoModal = ({uri, onVideoEnd}: Props) => (
  <Overlay>
    <FullScreenVideo uri={uri} onVideoEnd={onVideoEnd} />
  </Overlay>
)
