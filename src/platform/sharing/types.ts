interface SharedFile {
  address: string;
  name: string;
  /** Media type; if it is missing, the file's own counts. */
  type?: string;
  subject: string;
}

/**
 * Hands a file to the phone's sharing sheet. Rejects when the file can't be fetched, but not when the user closes the
 * sheet. Fetching takes time: `isWanted` says whether anybody still waits for the file.
 */
export type ShareFile = (file: SharedFile, isWanted: () => boolean) => Promise<void>;
