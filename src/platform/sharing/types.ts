interface SharedFile {
  /** Where the file lies. */
  address: string;
  name: string;
  /** Media type; the server's word counts where there is none. */
  type?: string;
  subject: string;
}

/**
 * Hands a file to the phone's sharing sheet. Rejects when the file could not be had; what the user then does with the
 * sheet is their own business. The file takes its time to come: `isWanted` says whether anybody still waits for it.
 */
export type ShareFile = (file: SharedFile, isWanted: () => boolean) => Promise<void>;
