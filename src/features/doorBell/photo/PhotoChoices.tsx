import { useTranslation } from "react-i18next";
import { photos } from "@/platform/photos";
import type { PickedPhoto } from "@/platform/photos/types";
import { useTheme } from "@/theme";
import { MultiPurposeLine } from "@/ui";

const limits = { maxWidth: 640, maxHeight: 640, quality: 0.82 };

interface PhotoChoicesProps {
  /** The user has chosen where to take the picture from. */
  onChoice: () => void;
  /** Not called if the user then takes or picks no photo. */
  onPick: (photo: PickedPhoto) => void;
}

/** Where a door bell's picture can come from. */
export function PhotoChoices({ onChoice, onPick }: PhotoChoicesProps) {
  const { t } = useTranslation("qrbasic");
  const { theme } = useTheme();
  const choose = async (open: typeof photos.takeWithCamera) => {
    onChoice();
    const photo = await open(limits);
    if (photo) onPick(photo);
  };
  const line = { fullTouchable: true, enlarge: 16, bottomLineColor: theme.neutral_light };
  return (
    <>
      <MultiPurposeLine
        {...line}
        icon="photo-camera"
        title={t("ADD_PHOTO_MODAL_CAMERA")}
        callback={() => choose(photos.takeWithCamera)}
      />
      <MultiPurposeLine
        {...line}
        noBottomLine
        icon="gallery"
        title={t("ADD_PHOTO_MODAL_GALLERY")}
        callback={() => choose(photos.pickFromLibrary)}
      />
    </>
  );
}
