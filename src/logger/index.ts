const levels = { trace: 0, debug: 1, info: 2, silly: 3, wssilly: 3, error: 4, mad: 5 } as const;
type Level = keyof typeof levels;

const MINIMUM = levels.error;
const ENABLED_EXTENSIONS = ["ROOT", "HOME", "BLE", "WS"];

type Logger = Record<Level, (...message: unknown[]) => void> & {
  /** A logger that tags its lines with this name. */
  extend(name: string): Logger;
};

function createLogger(extension?: string): Logger {
  const isEnabled = extension === undefined || ENABLED_EXTENSIONS.includes(extension);

  function writeAt(level: Level) {
    if (!isEnabled || levels[level] < MINIMUM) return () => {};
    return (...message: unknown[]) => {
      // Writing never delays the caller.
      setTimeout(() => console.error(...(extension ? [`${extension} |`] : []), ...message), 0);
    };
  }

  return {
    trace: writeAt("trace"),
    debug: writeAt("debug"),
    info: writeAt("info"),
    silly: writeAt("silly"),
    wssilly: writeAt("wssilly"),
    error: writeAt("error"),
    mad: writeAt("mad"),
    extend: createLogger,
  };
}

export const LOG = createLogger();

export const homeLog = LOG.extend("HOME");
