export interface PhotoLimits {
  /** Larger pictures are reduced to fit, in their own proportions. */
  maxWidth: number;
  maxHeight: number;
  /** 0 to 1. */
  quality: number;
}

export interface PickedPhoto {
  /** Where an image component finds it. */
  uri: string;
  base64: string;
  type: "jpeg" | "png";
}

/** Both functions resolve to `null` when the user gives no picture, for whatever reason. */
export interface Photos {
  takeWithCamera(limits: PhotoLimits): Promise<PickedPhoto | null>;
  pickFromLibrary(limits: PhotoLimits): Promise<PickedPhoto | null>;
}
