/** What a home's cloud may do otherwise than a single server that keeps nothing too long. */
export interface Tidiness {
  /** The share of readings that a server answers which lags behind, and by how many ms it may: the least and the most. */
  late: number;
  lag: [least: number, most: number];
  /** How long the address of a file leads to it, in ms: each reading signs it anew. 0 if it never changes. */
  addressLife: number;
  /** Each door's last picture, and each door bell's photo, stands at the same address as the one before. */
  hasFixedPictures: boolean;
  /** Timers and single tasks stay once they have run, groups go on naming members that were deleted. */
  keepsAll: boolean;
}

export const tidinesses = {
  /** As most tests want it. */
  tidy: { late: 0, lag: [0, 0], addressLife: 0, hasFixedPictures: false, keepsAll: false },
  /** As clouds of several servers are after some years. */
  real: { late: 0.4, lag: [300, 3000], addressLife: 600_000, hasFixedPictures: true, keepsAll: true },
} satisfies Record<string, Tidiness>;
