/** A silent microphone. Its source has to run: browsers would otherwise send nothing. */
function standInMicrophone(): MediaStreamTrack[] {
  const context = new AudioContext();
  const silence = context.createConstantSource();
  silence.offset.value = 0;
  const output = context.createMediaStreamDestination();
  silence.connect(output);
  silence.start();
  return endWith(output.stream, () => context.close());
}

/** A grey picture, painted again each second: browsers send a canvas only when something is painted on it. */
function standInCamera(): MediaStreamTrack[] {
  const canvas = document.createElement("canvas");
  canvas.width = 480;
  canvas.height = 640;
  const paint = () => {
    const context = canvas.getContext("2d");
    if (!context) return;
    context.fillStyle = "#8E90A6";
    context.fillRect(0, 0, canvas.width, canvas.height);
  };
  paint();
  const repaint = setInterval(paint, 1000);
  return endWith(canvas.captureStream(), () => clearInterval(repaint));
}

/** Calls `release` when a track is stopped: tracks fire no event for their own `stop()`. */
function endWith(stream: MediaStream, release: () => void): MediaStreamTrack[] {
  return stream.getTracks().map((track) => {
    const stop = track.stop.bind(track);
    track.stop = () => {
      stop();
      release();
    };
    return track;
  });
}

/**
 * The browser's microphone and camera. If the computer has none, stand-ins replace them; if the user refuses them, they
 * stay refused.
 */
export const mediaDevices = {
  async getUserMedia(wanted: MediaStreamConstraints): Promise<MediaStream> {
    try {
      return await navigator.mediaDevices.getUserMedia(wanted);
    } catch (error) {
      if ((error as Error).name !== "NotFoundError") throw error;
      return new MediaStream([
        ...(wanted.audio ? standInMicrophone() : []),
        ...(wanted.video ? standInCamera() : []),
      ]);
    }
  },
  release(stream: MediaStream) {
    for (const track of stream.getTracks()) track.stop();
  },
};
