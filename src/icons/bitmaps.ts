import type { ImageSourcePropType } from "react-native";

/** Shown for a door bell to which nobody has given a photo. */
export const defaultDoorBellPhoto: ImageSourcePropType = require("../../assets/door-bell.png");

/** Shown in place of a door phone's view while there is no call, and of a video, of which the cloud keeps no picture. */
export const defaultDoorPhonePicture: ImageSourcePropType = require("../../assets/door-phone.png");

/** Every hue, counter-clockwise from red at the right. */
export const hsvColorWheel: ImageSourcePropType = require("../../assets/hsv-color-wheel.png");
