interface SharedFile {
  address: string;
  name: string;
  /** Media type. If it is missing, the type that the file comes with is used. */
  type?: string;
  subject: string;
}

/**
 * Hands a file to the phone's sharing sheet. Rejects when the file can't be fetched, but not when the user closes the
 * sheet. Fetching takes time: `isWanted` says whether anybody still waits for the file.
 */
export type ShareFile = (file: SharedFile, isWanted: () => boolean) => Promise<void>;
