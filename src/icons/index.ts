export { AppIcon } from "./AppIcon";
export { defaultDoorBellPhoto, defaultDoorPhonePicture, hsvColorWheel } from "./bitmaps";
export { drawerIcons } from "./drawerIcons";
export { Illustration, type IllustrationName } from "./illustrations";
export { emptyIcon, type IconTable } from "./kit/iconTable";
export { getObjectIcon, getStatusesIcons, useIcon } from "./lookup";
export { PureIconRender } from "./PureIconRender";
export { type Pictogram, type PictogramName, pictograms } from "./pictograms";
export { SvgDrawing } from "./SvgDrawing";
export { appIcons } from "./sets/appIcons";
export { archiveIcons, callIcons } from "./sets/callIcons";
export { climateModeIcons } from "./sets/climateModeIcons";
export { objectIcons } from "./sets/objectIcons";
export { objectStatusIcons } from "./sets/objectStatusIcons";
export { SvgAddCircle, SvgArrowLeft } from "./strokeIcons";

import { pictograms } from "./pictograms";

export const userPictogram = pictograms.user;
export const lockPictogram = pictograms.lock;
export const carPictogram = pictograms.car;
export const leftArrowPictogram = pictograms.leftArrow;
export const rightArrowPictogram = pictograms.rightArrow;
